import { useStore } from 'react-redux';
import type { RootState } from '@/store/records';
import { refreshRequests } from './refreshHome';

/** Loads the home tab anew. */
export function useRefresh() {
  const store = useStore<RootState>();
  return () => {
    for (const request of refreshRequests(store.getState())) store.dispatch(request);
  };
}
