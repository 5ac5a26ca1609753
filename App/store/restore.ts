import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { isSame } from '@/basics/isSame';
import { createQueue } from '@/basics/queue';
import { readRecord } from '@/basics/readRecord';
import DebugConfig from '@/config/DebugConfig';
import { forgetToken, keptToken, readToken, trustToken } from '@/http/token';
import { appState } from '@/platform/appState';
import { keptText } from '@/platform/keep';
import { otherTabs } from '@/platform/otherTabs';
import type { SignedInCustomer } from '@/types/account';
import { isSameId } from '@/types/readers';
import { customerChanged } from './customer';
import { customerRecordNames, keptRows, keptValues, oldRow, PersistConfig } from './kept';
import { type Fields, initial, type Records, type RootState, restore } from './records';

const version = keptText('reducerVersion');

/**
 * Deletes the rows if another version of the records has written them. Resolves to false while the
 * phone refuses access to its storage.
 */
async function checkVersion(): Promise<boolean> {
  const { reducerVersion } = PersistConfig;
  const storedVersion = await version.read();
  if (storedVersion === undefined) return false;
  if (storedVersion === reducerVersion) return true;
  // Rows without a stored version are of this version: the phone was too full to store it.
  if (storedVersion) {
    if (DebugConfig.useDevTool)
      console.info(`Records of version ${storedVersion} are deleted for ${reducerVersion}`);
    await Promise.all([
      ...[oldRow, ...keptRows].map(({ forget }) => forget()),
      keptText('minicart_id').write(''),
      keptText('auth').write(''),
      forgetToken(),
    ]);
  }
  await version.write(reducerVersion);
  return true;
}

/** In milliseconds: a tap is answered on the screen before its changes are written. */
const PAUSE_MS = 300;

/** Persists a store's records on the phone, and restores them from there. */
function keepRecords(store: Store<RootState>) {
  /** The content of each row. One that couldn't be read is missing, and never overwritten. */
  const rowContents = new Map<string, Fields>();
  const customerId = () => store.getState().auth.user?.customer_id;
  const inTurn = createQueue();
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Treats the customer's rows as empty: by now somebody else is signed in, or nobody. */
  function dropSignIn() {
    for (const name of customerRecordNames) rowContents.set(name, {});
  }

  /**
   * Signs in only a customer with a token. While the token or the record can't be read, nobody is
   * signed in, and `recall` will read the customer's rows again.
   */
  function signBackIn(records: Records, token: string | null | undefined) {
    const customer = records.auth?.user as SignedInCustomer | undefined;
    if (customer && token) return trustToken(token, customer.customer_id);
    trustToken(null);
    delete records.user;
    if (records.auth && token !== undefined) {
      records.auth.user = null;
      if (customer) store.dispatch(customerChanged(true));
    } else {
      delete records.auth;
      for (const name of customerRecordNames) rowContents.delete(name);
    }
  }

  /** Restores what the phone has kept: at the start, or as soon as it lets the app read that. */
  async function recall() {
    if (!rowContents.has('auth') && store.getState().auth.user) dropSignIn();
    const isSignInDue = !rowContents.has('auth');
    const unreadRows = keptRows.filter(({ name }) => !rowContents.has(name));
    if (!unreadRows.length || !(await checkVersion())) return;
    const [token, oldRecords] = await Promise.all([keptToken(), oldRow.read()]);
    const records: Records = {};
    await Promise.all(
      unreadRows.map(async ({ name, read, parse }) => {
        const row = await read();
        if (row === undefined) return;
        rowContents.set(name, row ?? {});
        records[name] = parse(row ?? readRecord(entryOf(oldRecords ?? {}, name)) ?? {});
      }),
    );
    if (isSignInDue) signBackIn(records, token);
    // Each dispatch makes the app look for unread rows again: without this check that never ends.
    if (Object.keys(records).length) store.dispatch(restore(records));
  }

  /** Writes what has changed, and nothing else. True when the phone has kept all. */
  const writeNow = () =>
    inTurn(async () => {
      clearTimeout(timer);
      timer = undefined;
      if (otherTabs.isOver()) return false;
      await recall();
      const records = store.getState() as unknown as Records;
      const isKept = keptRows.map(({ name, fieldsOf, write }) => {
        const before = rowContents.get(name);
        if (!before) return false;
        // A guest writes nothing into empty customer rows: another tab may be signing somebody in.
        if (!customerId() && customerRecordNames.includes(name) && isSame(before, {})) return true;
        const fields = fieldsOf(records[name]);
        rowContents.set(name, fields);
        return isSame(fields, { ...fieldsOf(initial[name]), ...before }) || write(fields);
      });
      return (await Promise.all(isKept)).every(Boolean);
    });

  /** Reports each change of the signed-in customer, whatever has caused it. */
  function followSignIn() {
    const rows = keptRows.filter(({ name }) => customerRecordNames.includes(name));
    let lastId = customerId();

    /** Deletes the last customer's rows first: a full phone can delete, but not overwrite. */
    async function keep(hasLeft: boolean) {
      if (hasLeft) await Promise.all(rows.map((row) => row.forget()));
      await writeNow();
    }

    store.subscribe(() => {
      const id = customerId();
      if (isSameId(id, lastId)) return;
      const hasLeft = lastId !== undefined;
      lastId = id;
      if (hasLeft) dropSignIn();
      keep(hasLeft);
      store.dispatch(customerChanged(hasLeft));
    });
  }

  store.subscribe(() => {
    timer ??= setTimeout(writeNow, PAUSE_MS);
  });
  // A phone that was locked when the app started is unlocked once the shopper sees the app.
  appState.onChange(writeNow);
  return { recall: () => inTurn(recall), writeNow, followSignIn };
}

let tellRestored: (store: Store<RootState>) => void = () => {};

/** The store, once the kept records are in it or nothing was there to restore. */
export const restored = new Promise<Store<RootState>>((resolve) => {
  tellRestored = resolve;
});

export async function updateReducers(store: Store<RootState>): Promise<void> {
  const { recall, writeNow, followSignIn } = keepRecords(store);
  // Another tab may have signed somebody in or out. This tab can read the new values only now.
  otherTabs.onStorageChange(`${PersistConfig.key}:auth`, async () => {
    const [token, trustedToken] = await Promise.all([keptToken(), readToken()]);
    if (token !== undefined && token !== trustedToken) otherTabs.startAnew();
  });
  await recall();
  followSignIn();
  tellRestored(store);
  if ((await oldRow.read()) && (await writeNow())) await oldRow.forget();
}

/** Resets all kept data, in the app and on the phone, except for the records in `sparedNames`. */
export async function dropKept(store: Store, sparedNames: string[]): Promise<void> {
  const droppedRows = keptRows.filter(({ name }) => !sparedNames.includes(name));
  const initialRecords = Object.fromEntries(
    droppedRows.map(({ name }) => [name, initial[name] ?? {}]),
  );
  store.dispatch(restore(initialRecords));
  const droppedValues = [oldRow, ...droppedRows, ...Object.values(keptValues)];
  await Promise.all(droppedValues.map(({ forget }) => forget()));
}
