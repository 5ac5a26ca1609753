import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

afterEach(() => jest.useRealTimers());

test.each([
  ['was set back', -86_400_000, 60],
  ['went on while the phone slept', 30_000, 30],
])('each countdown ends on time when the clock %s', (_, change, secondsLeft) => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCountdown(60));
  jest.setSystemTime(Date.now() + change);
  act(() => jest.advanceTimersByTime(250));
  expect(result.current.left).toBe(secondsLeft);
  act(() => jest.advanceTimersByTime(secondsLeft * 1000));
  expect(result.current.isOver).toBe(true);
  act(() => result.current.restart());
  act(() => jest.advanceTimersByTime(59_000));
  expect(result.current.left).toBe(1);
});
