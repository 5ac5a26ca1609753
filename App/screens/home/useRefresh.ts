import { useStore } from 'react-redux';
import { customerOf } from '@/store/customer';
import { useLoad } from '@/store/hooks';
import type { RootState } from '@/store/records';
import UserActions from '@/store/user';
import { refreshRequests } from './refreshHome';

/**
 * Returns a function that reloads the home tab. Its result says why the points didn't load, since
 * nothing else shows that they are stale.
 */
export function useRefresh() {
  const store = useStore<RootState>();
  const load = useLoad();
  return () => {
    const state = store.getState();
    for (const request of refreshRequests(state)) store.dispatch(request);
    return customerOf(state)?.is_paid_member ? load(UserActions.userMemberRequest()) : null;
  };
}
