import { useState } from 'react';
import { showToast } from '../toast/toasts';
import RefreshControl from './RefreshControl';

/**
 * What a list needs to be pulled down: the sign stays until all is loaded again. Where `onRefresh`
 * gives back why that has failed, the shopper is told.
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
