import type { ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import { useAwaited } from './awaited';
import type { RootState } from './records';

interface Props {
  /** Its customer may sign in again. */
  isWaiting: boolean;
  children: ReactNode;
}

/** What waits for its customer goes on seeing the store as that one has left it, and changes nothing. */
export default function StoreAsLeft({ isWaiting, children }: Props) {
  const store = useStore<RootState>();
  const awaited = useAwaited();
  return <Provider store={isWaiting && awaited ? awaited.store : store}>{children}</Provider>;
}
