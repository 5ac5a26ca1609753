import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { keptToken, trustToken } from '@/http/token';
import type { SignedInCustomer } from '@/types/account';
import { customerChanged } from './customer';
import {
  type Fields,
  initial,
  type KeptRow,
  keptRows,
  ofCustomer,
  type Records,
  readRows,
} from './keptRows';
import { areRowsOwn } from './keptVersion';
import type { RootState } from './records';

/** Customer and token belong together, or nobody is signed in. Undefined while that can't be told. */
function ownerOf(kept: KeptRow['kept'], token: string | null | undefined) {
  const customer = kept?.user as SignedInCustomer | undefined;
  if (kept === undefined || (customer && token === undefined)) return undefined;
  return customer && token ? customer : null;
}

/** What comes back of a record: without a customer, nothing of one. Undefined while that can't be told. */
function fieldsFor(
  owner: SignedInCustomer | null | undefined,
  name: string,
  kept: KeptRow['kept'],
): KeptRow['kept'] {
  if (name === 'auth') return owner === undefined ? undefined : { ...kept, user: owner };
  return name === 'user' ? owner && kept : kept;
}

/** What has changed since the app began is newer than what was kept. */
function withKept(name: string, records: Records, kept: Fields | null) {
  const [record, begun] = [records, initial].map((all) => entryOf(all, name));
  const fields = Object.entries(kept ?? {}).filter(
    ([field]) => entryOf(record, field) === entryOf(begun, field),
  );
  return { ...record, ...Object.fromEntries(fields) };
}

/** Takes back into the store what the phone has kept: at the start, or as soon as it can be read. */
export function createRecall(store: Store<RootState>, restore: (records: Records) => void) {
  /** Nothing is written over these rows before the phone has let the app read them. */
  const unread = new Set(keptRows.map(({ name }) => name));
  /** What lies in the others. */
  const written = new Map<string, Fields>();

  /** The rows of a customer who has left, or whose place another one has taken, are of no use. */
  function dropSignIn() {
    for (const name of ofCustomer) unread.delete(name);
  }

  /** Whoever was signed in is so again, if that holds. Undefined while it can't be told. */
  function signBackIn({ kept }: KeptRow, token: string | null | undefined) {
    const owner = ownerOf(kept, token);
    trustToken((owner && token) ?? null, owner?.customer_id);
    if (owner === null && kept?.user) store.dispatch(customerChanged(true));
    return owner;
  }

  async function recall() {
    if (!unread.size || !(await areRowsOwn())) return;
    const [rows, token] = await Promise.all([readRows(), keptToken()]);
    let owner: SignedInCustomer | null | undefined = store.getState().auth.user;
    if (unread.has('auth')) {
      if (owner) dropSignIn();
      else owner = signBackIn(rows.auth, token);
    }

    const state = store.getState() as unknown as Records;
    const records: Records = {};
    for (const [name, { row, kept, isOutdated }] of Object.entries(rows)) {
      const fields = fieldsFor(owner, name, kept);
      if (!unread.has(name) || fields === undefined) continue;
      unread.delete(name);
      if (!isOutdated) written.set(name, row.fieldsOf({ ...entryOf(initial, name), ...kept }));
      records[name] = withKept(name, state, fields);
    }
    if (Object.keys(records).length) restore(records);
  }

  return { unread, written, dropSignIn, recall };
}

export type Recall = ReturnType<typeof createRecall>;
