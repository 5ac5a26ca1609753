import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { useInFront } from '@/kit/page/useInFront';
import { useAppSelector } from '@/store/hooks';
import { missingRequests } from '@/store/missingRequests';
import type { RootState } from '@/store/records';

/** Requests missing account data when the screen comes to the front, or by the returned `load`. */
export function useLoadMissing() {
  const store = useStore<RootState>();
  const isInFront = useInFront();
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  const load = useCallback(() => {
    for (const request of missingRequests(store.getState())) store.dispatch(request);
  }, [store]);
  useEffect(() => {
    if (isInFront && customer) load();
  }, [isInFront, customer, load]);
  return load;
}
