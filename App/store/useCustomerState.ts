import { useCallback, useState, useSyncExternalStore } from 'react';
import { customerVisit } from '@/http/visit';

/**
 * State that ends with its customer. On a page that stays open then, what it keeps of a change that is under
 * way goes here: once its customer has signed out, nobody is told how it has ended.
 */
export function useCustomerState<Value>(initial: Value) {
  const visit = useSyncExternalStore(customerVisit.onEnd, customerVisit.now, customerVisit.now);
  const [held, setHeld] = useState({ visit, value: initial });
  const set = useCallback((value: Value) => setHeld({ visit: customerVisit.now(), value }), []);
  return [held.visit === visit ? held.value : initial, set] as const;
}
