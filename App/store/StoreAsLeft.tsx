import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { storeOfOwner } from './awaited';
import type { RootState } from './records';

/** What waits for its customer goes on seeing the store as that one has left it, and changes nothing. */
export default function StoreAsLeft({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  const [own] = useState(() => storeOfOwner(store));
  return <Provider store={own}>{children}</Provider>;
}
