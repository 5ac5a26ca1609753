import { useCallback, useState, useSyncExternalStore } from 'react';
import { customerSession } from '@/http/customerSession';

/**
 * State that is reset when the customer signs out. A page that stays open keeps its running changes
 * in it, so that nobody else hears how they have ended.
 */
export function useCustomerState<Value>(initial: Value) {
  const session = useSyncExternalStore(
    customerSession.onEnd,
    customerSession.now,
    customerSession.now,
  );
  const [held, setHeld] = useState({ session, value: initial });
  const set = useCallback((value: Value) => setHeld({ session: customerSession.now(), value }), []);
  return [held.session === session ? held.value : initial, set] as const;
}
