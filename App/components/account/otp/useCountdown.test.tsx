import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

afterEach(() => jest.useRealTimers());

test.each([
  ['back', -86_400_000, 60],
  ['on while the phone slept', 30_000, 30],
])('a pause ends in time when the clock has gone %s', (_, change, left) => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCountdown(60));
  jest.setSystemTime(Date.now() + change);
  act(() => jest.advanceTimersByTime(250));
  expect(result.current.left).toBe(left);
  act(() => jest.advanceTimersByTime(left * 1000));
  expect(result.current.isOver).toBe(true);
});
