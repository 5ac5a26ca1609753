import { useState } from 'react';
import { showToast } from '../toast/toasts';
import RefreshControl from './RefreshControl';

/**
 * The `refreshControl` of a list. Its sign stays until `onRefresh` has loaded everything again.
 * When `onRefresh` returns the reason of a failure, the shopper is told.
 */
export function usePull(onRefresh?: () => unknown) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const refresh = async () => {
    setIsRefreshing(true);
    const failure = await onRefresh();
    setIsRefreshing(false);
    if (typeof failure === 'string') showToast(failure);
  };
  return <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />;
}
