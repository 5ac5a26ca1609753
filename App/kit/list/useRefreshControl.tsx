import { useState } from 'react';
import { showToast } from '../toast/toasts';
import RefreshControl from './RefreshControl';

interface Options {
  /** Hides the spinner as soon as the finger lifts: the parts of the page show that they load. */
  isBrief?: boolean;
}

/**
 * The `refreshControl` of a list. Its spinner stays until `onRefresh` has loaded everything again.
 * If `onRefresh` returns the text of a failure, a toast shows it, because the list still has its
 * old data.
 */
export function useRefreshControl(onRefresh?: () => unknown, { isBrief = false }: Options = {}) {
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
