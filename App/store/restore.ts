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
import { keptRows, keptValues, ofCustomer, oldRow, PersistConfig } from './kept';
import { type Fields, initial, type Records, type RootState, restore } from './records';

const version = keptText('reducerVersion');

/** Deletes what an app with other records has kept. False while the phone doesn't let the app look. */
async function isOwnVersion(): Promise<boolean> {
  const { reducerVersion } = PersistConfig;
  const stored = await version.read();
  if (stored === undefined) return false;
  if (stored === reducerVersion) return true;
  // Rows without a version are this one's: a full phone has refused it.
  if (stored) {
    if (DebugConfig.useDevTool)
      console.info(`Records of version ${stored} are deleted for ${reducerVersion}`);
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

/** The answer to a tap is drawn before what it has changed is written. */
const PAUSE_MS = 300;

/** Keeps a store's records on the phone, and takes them back from there. */
function keepRecords(store: Store<RootState>) {
  /** What lies in each row. One that the phone hasn't let the app read isn't here, and isn't written over. */
  const known = new Map<string, Fields>();
  const signedIn = () => store.getState().auth.user?.customer_id;
  const inTurn = createQueue();
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** The rows of a customer who has left, or whose place another one has taken, are of no use. */
  function dropSignIn() {
    for (const name of ofCustomer) known.set(name, {});
  }

  /** Customer and token belong together, or nobody is signed in. Their rows wait until both can be read. */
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
      for (const name of ofCustomer) known.delete(name);
    }
  }

  /** Takes back what the phone has kept: at the start, or as soon as it lets the app read that. */
  async function recall() {
    if (!known.has('auth') && store.getState().auth.user) dropSignIn();
    const isSignInDue = !known.has('auth');
    const unread = keptRows.filter(({ name }) => !known.has(name));
    if (!unread.length || !(await isOwnVersion())) return;
    const [token, old] = await Promise.all([keptToken(), oldRow.read()]);
    const records: Records = {};
    await Promise.all(
      unread.map(async ({ name, read, parse }) => {
        const row = await read();
        if (row === undefined) return;
        known.set(name, row ?? {});
        records[name] = parse(row ?? readRecord(entryOf(old ?? {}, name)) ?? {});
      }),
    );
    if (isSignInDue) signBackIn(records, token);
    // Each change of the store looks again for what can't be read yet.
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
        const before = known.get(name);
        if (!before) return false;
        // Where no customer has left anything a guest keeps nothing: another tab may be signing one in.
        if (!signedIn() && ofCustomer.includes(name) && isSame(before, {})) return true;
        const fields = fieldsOf(records[name]);
        known.set(name, fields);
        return isSame(fields, { ...fieldsOf(initial[name]), ...before }) || write(fields);
      });
      return (await Promise.all(isKept)).every(Boolean);
    });

  /** Tells of each change of the customer, whichever way it came. */
  function followSignIn() {
    const rows = keptRows.filter(({ name }) => ofCustomer.includes(name));
    let last = signedIn();

    /** What the phone has kept of the last one goes first: a full phone would else begin with them again. */
    async function keep(hasLeft: boolean) {
      if (hasLeft) await Promise.all(rows.map((row) => row.forget()));
      await writeNow();
    }

    store.subscribe(() => {
      const id = signedIn();
      if (isSameId(id, last)) return;
      const hasLeft = last !== undefined;
      last = id;
      if (hasLeft) dropSignIn();
      keep(hasLeft);
      store.dispatch(customerChanged(hasLeft));
    });
  }

  store.subscribe(() => {
    timer ??= setTimeout(writeNow, PAUSE_MS);
  });
  // A phone that was locked when the app began is open once the shopper sees the app.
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
  // Another one has signed somebody in or out. A browser shows this tab what that has kept by now, not before.
  otherTabs.onKept(`${PersistConfig.key}:auth`, async () => {
    const [token, trusted] = await Promise.all([keptToken(), readToken()]);
    if (token !== undefined && token !== trusted) otherTabs.startAnew();
  });
  await recall();
  followSignIn();
  tellRestored(store);
  if ((await oldRow.read()) && (await writeNow())) await oldRow.forget();
}

/** Starts all that is kept anew, in the running app and on the phone; the `spared` records stay. */
export async function dropKept(store: Store, spared: string[]): Promise<void> {
  const dropped = keptRows.filter(({ name }) => !spared.includes(name));
  const begun = Object.fromEntries(dropped.map(({ name }) => [name, initial[name] ?? {}]));
  store.dispatch(restore(begun));
  const kept = [oldRow, ...dropped, ...Object.values(keptValues)];
  await Promise.all(kept.map(({ forget }) => forget()));
}
