import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { customerSession } from '@/http/customerSession';
import { successWith } from '@/http/outcome';
import type { SureResponse } from '@/types/api';
import { storeReducer } from './records';
import { useChange } from './useChange';

const store = legacy_createStore(storeReducer);
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

jest.useFakeTimers();

test('a change is under way until it has ended, and only the customer who made it is told how', async () => {
  const ends: ((answer: SureResponse<string>) => void)[] = [];
  const change = (_: string) => new Promise<SureResponse<string>>((end) => ends.push(end));
  const { result } = renderHook(() => useChange(change), { wrapper });
  const callback = jest.fn();

  act(() => result.current.send('first', callback));
  // However late the answer is, a second tap must not send the change again.
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current.isSending).toBe(true);
  act(() => customerSession.end());
  await act(async () => ends[0]?.(successWith('late')));
  expect(callback).not.toHaveBeenCalled();
  expect(result.current.state).toBe('idle');

  act(() => result.current.send('second', callback));
  await act(async () => ends[1]?.(successWith('own')));
  expect(callback).toHaveBeenCalledWith(null, 'own');
  expect(result.current).toMatchObject({ state: 'done', answer: 'own' });
});
