import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import OtpActions from '@/store/otp';
import { storeReducer } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import { useCodeRequest } from './useCodeRequest';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={legacy_createStore(storeReducer)}>{children}</Provider>
);

test('a code opens the next step, unless the shopper has closed the dialog before it comes', async () => {
  const { result } = renderHook(useCodeRequest, { wrapper });
  const request = jest.fn((_callback: Callback) => OtpActions.otpInit());
  const goOn = jest.fn();
  const ask = () => act(() => result.current.ask(request, goOn));
  const answer = () => act(() => request.mock.lastCall?.[0](null, null));
  await ask();
  answer();
  expect(goOn).toHaveBeenCalledTimes(1);
  await ask();
  act(() => result.current.forget());
  answer();
  expect(goOn).toHaveBeenCalledTimes(1);
});
