import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppSelector } from './hooks';
import type { RootState } from './records';

/**
 * State that ends with its customer. What a page keeps of a change that is under way goes here: once
 * its customer has signed out, nobody is told how it has ended.
 */
export function useCustomerState<Value>(initial: Value) {
  const store = useStore<RootState>();
  const customer = useAppSelector(({ auth }) => auth.user);
  const [held, setHeld] = useState({ customer, value: initial });
  if (held.customer && held.customer !== customer) setHeld({ customer, value: initial });
  const set = useCallback(
    (value: Value) => setHeld({ customer: store.getState().auth.user, value }),
    [store],
  );
  return [held.value, set] as const;
}
