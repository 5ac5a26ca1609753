import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createListeners } from '@/basics/listeners';
import { useHere } from './useHere';

test('a page that the shopper has left takes its next step when they return, but only once', () => {
  const returns = createListeners();
  const page = {
    isFocused: () => false,
    addListener: (_event: 'focus', listener: () => void) => returns.add(listener),
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={page as never}>{children}</NavigationContext>
  );
  const { result } = renderHook(() => useHere(), { wrapper });
  const step = jest.fn();
  result.current.whenHere(step);
  expect(step).not.toHaveBeenCalled();
  returns.notify();
  returns.notify();
  expect(step).toHaveBeenCalledTimes(1);
});
