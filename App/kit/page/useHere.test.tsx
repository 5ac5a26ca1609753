import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createListeners } from '@/basics/listeners';
import { customerSession } from '@/http/customerSession';
import { useHere } from './useHere';

/** A page that the shopper has left, with a step that waits there. */
function waitBelow() {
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
  return { comeBack: returns.notify, step };
}

test('a page that the shopper has left takes its next step when they return, but only once', () => {
  const { comeBack, step } = waitBelow();
  expect(step).not.toHaveBeenCalled();
  comeBack();
  comeBack();
  expect(step).toHaveBeenCalledTimes(1);
});

test('after a sign-out, a page that stays open doesn’t go on with what the customer had begun', () => {
  const { comeBack, step } = waitBelow();
  customerSession.end();
  comeBack();
  expect(step).not.toHaveBeenCalled();
});
