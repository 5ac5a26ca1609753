import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { DEFAULT_POSITION } from '@/basics/distance';
import { position } from '@/platform/position';
import LocationActions from '@/store/location';
import { storeReducer } from '@/store/records';
import { useShopperPosition } from './useShopperPosition';

const home = { latitude: -6.1, longitude: 106.9 };
const network = { latitude: -6.3, longitude: 106.7 };

afterEach(() => jest.useRealTimers());

test.each([
  ['the phone’s', true, home, home],
  ['the network’s if the app may not use the phone’s', false, null, network],
  ['the middle of the city when nobody answers', undefined, null, DEFAULT_POSITION],
])('stores are sorted once, by this position: %s', async (_, isAllowed, phone, expected) => {
  jest.useFakeTimers();
  jest
    .spyOn(position, 'askPermission')
    .mockReturnValue(isAllowed === undefined ? new Promise(() => {}) : Promise.resolve(isAllowed));
  jest.spyOn(position, 'current').mockResolvedValue(phone);
  const store = legacy_createStore(storeReducer);
  const { result } = renderHook(useShopperPosition, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const answerNetwork = () => store.dispatch(LocationActions.ipLocationSuccess(network));
  expect(result.current).toBeNull();
  await act(async () => {
    if (isAllowed === false) answerNetwork();
  });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toEqual(expected);
  act(answerNetwork);
  expect(result.current).toEqual(expected);
});
