import { useCallback, useState, useSyncExternalStore } from 'react';
import { customerSession } from '@/http/customerSession';

/**
 * State that is reset when the customer signs out. A page that stays open keeps its running changes
 * in it, so that nobody else is told how they have ended.
 */
export function useCustomerState<Value>(initialValue: Value) {
  const session = useSyncExternalStore(
    customerSession.onEnd,
    customerSession.now,
    customerSession.now,
  );
  const [sessionValue, setSessionValue] = useState({ session, value: initialValue });
  const set = useCallback(
    (value: Value) => setSessionValue({ session: customerSession.now(), value }),
    [],
  );
  return [sessionValue.session === session ? sessionValue.value : initialValue, set] as const;
}
