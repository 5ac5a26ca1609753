import { useStore } from 'react-redux';
import { customerOf } from '@/store/customer';
import { useLoad } from '@/store/hooks';
import type { RootState } from '@/store/records';
import UserActions from '@/store/user';
import { refreshRequests } from './refreshHome';

/** Reloads the home tab. Returns why the points didn't load: nothing else says they are stale. */
export function useRefresh() {
  const store = useStore<RootState>();
  const load = useLoad();
  return () => {
    const state = store.getState();
    for (const request of refreshRequests(state)) store.dispatch(request);
    return customerOf(state)?.is_paid_member ? load(UserActions.userMemberRequest()) : null;
  };
}
