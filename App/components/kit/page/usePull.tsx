import { useState } from 'react';
import RefreshControl from './RefreshControl';

/** What a list needs to be pulled down: the sign stays until all is loaded again. */
export function usePull(onRefresh?: () => unknown) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh();
    setIsRefreshing(false);
  };
  return <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />;
}
