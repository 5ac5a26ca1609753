import { useState } from 'react';
import { showToast } from '../toast/toasts';
import RefreshControl from './RefreshControl';

interface Options {
  /** The sign goes with the finger, for a page whose parts show by themselves that they are loading. */
  isBrief?: boolean;
}

/**
 * The `refreshControl` of a list. Its sign stays until `onRefresh` has loaded everything again.
 * When `onRefresh` returns the reason of a failure, the shopper is told: what stays on show is old then.
 */
export function usePull(onRefresh?: () => unknown, { isBrief = false }: Options = {}) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const refresh = async () => {
    setIsRefreshing(true);
    const failure = await onRefresh();
    setIsRefreshing(false);
    if (typeof failure === 'string') showToast(failure);
  };
  return <RefreshControl refreshing={isRefreshing && !isBrief} onRefresh={refresh} />;
}
