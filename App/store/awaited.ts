import { useSyncExternalStore } from 'react';
import { legacy_createStore, type Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { createListeners } from '@/basics/listeners';
import { SESSION_EXPIRED } from '@/http/session';
import { type Id, isSameId } from '@/types/readers';
import { type Fields, initial, type Records } from './keptRows';
import { combined, type RootState } from './records';
import { SESSION_END } from './storeRecord';

/** A customer whose sign-in has ended, and who may sign in again. Nobody else gets to see what is kept here. */
interface Awaited {
  id: Id;
  /** The records that the sign-out has emptied. */
  records: Records;
  /** The store as the customer has left it, for the pages that wait as well. Nothing changes it. */
  store: Store<RootState>;
}

let awaited: Awaited | null = null;
const listeners = createListeners();

const set = (next: Awaited | null) => {
  awaited = next;
  listeners.tell();
};

/** No request outlives the sign-in that it was sent with, nor what that has failed for. */
const withoutRequests = (record: Fields, begun: Fields): Fields =>
  Object.fromEntries(
    Object.entries(record).map(([field, value]) => {
      const isUnderWay = value === true && /^(fetch|insert|upload|delete)/.test(field);
      return [field, isUnderWay || value === SESSION_EXPIRED ? entryOf(begun, field) : value];
    }),
  );

export const awaitedCustomer = {
  /** Keeps what the customer has left until it is known who signs in next. */
  waitFor(id: Id, left: RootState) {
    const before = left as unknown as Records;
    const after = combined(left, { type: SESSION_END[0] as string }) as unknown as Records;
    const records = Object.fromEntries(
      Object.entries(before)
        .filter(([name, record]) => name !== 'auth' && record !== entryOf(after, name))
        .map(([name, record]) => [name, withoutRequests(record, entryOf(initial, name) ?? {})]),
    );
    const state = { ...left, ...records };
    set({ id, records, store: legacy_createStore(() => state) });
  },
  /** Ends the wait. Gives back the records, if it is for the one who has signed in. */
  welcome(id: Id): Records | null {
    const records = awaited && isSameId(awaited.id, id) ? awaited.records : null;
    if (awaited) set(null);
    return records;
  },
  id: () => awaited?.id,
};

/**
 * The store for what belongs to the first customer who is signed in while it is open. As long as that one is
 * away, it is as it was left, and nothing changes it. It stays the same store, so no effect runs anew for that.
 */
export function storeOfOwner(store: Store<RootState>): Store<RootState> {
  let owner: Id | undefined;
  let left: Store<RootState> | undefined;
  const present = () => {
    const customer = store.getState().auth.user?.customer_id;
    owner ??= customer;
    if (awaited && isSameId(awaited.id, owner)) left = awaited.store;
    else if (isSameId(customer, owner)) left = undefined;
    return left ?? store;
  };
  return {
    ...store,
    getState: () => present().getState(),
    dispatch: (action) => present().dispatch(action),
  };
}

export const useAwaited = () => useSyncExternalStore(listeners.add, () => awaited);
