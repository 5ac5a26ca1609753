import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import DebugConfig from '@/config/DebugConfig';
import { forgetToken, lacksToken } from '@/http/token';
import { keptText } from '@/platform/keep';
import { otherTabs } from '@/platform/otherTabs';
import { isSameId } from '@/types/readers';
import AuthActions from './auth';
import { followRecords } from './followRecords';
import { keptValues } from './kept';
import { initial, keptRows, oldRow, type Records, readRows } from './keptRows';
import PersistConfig from './PersistConfig';
import type { combined, RootState } from './records';

const RESTORE = 'RESTORE';

const restore = (records: Records) => ({ type: RESTORE, records });

/** Lets kept records take the places of the present ones, each of them whole. */
export const restorable =
  (reducer: typeof combined): typeof combined =>
  (state, action) =>
    action.type === RESTORE
      ? { ...reducer(state, action), ...(action as ReturnType<typeof restore>).records }
      : reducer(state, action);

let tellRestored: (store: Store<RootState>) => void = () => {};

/** The store, once the kept records are in it or nothing was there to restore. */
export const restored = new Promise<Store<RootState>>((resolve) => {
  tellRestored = resolve;
});

const version = keptText('reducerVersion');

/** Writes what has changed since; true when the phone has kept all. */
let writeNow = async () => true;

const deleteStored = () =>
  Promise.all([
    oldRow.forget(),
    ...keptRows.map((row) => row.forget()),
    keptText('minicart_id').write(''),
    keptText('auth').write(''),
    forgetToken().catch(() => {}),
  ]);

/** On a full phone the next customer would else begin as the last one. */
const forgetCustomer = () =>
  Promise.all(
    keptRows.filter(({ name }) => ['auth', 'user'].includes(name)).map((row) => row.forget()),
  );

/**
 * Other tabs would keep their own customer, or none: they start anew after each sign-in and sign-out,
 * once it is kept for them to read.
 */
function followCustomer(store: Store<RootState>) {
  const signedIn = () => store.getState().auth.user?.customer_id;
  let known = signedIn();
  store.subscribe(() => {
    if (isSameId(signedIn(), known)) return;
    known = signedIn();
    forgetCustomer().then(writeNow).then(otherTabs.restart);
  });
}

/**
 * A customer without a token isn't signed in, whatever was kept: another tab has signed out while
 * this one wrote its records.
 */
async function checkSignIn(store: Store<RootState>) {
  if (store.getState().auth.user && (await lacksToken()))
    store.dispatch(AuthActions.authLogoutSuccess());
  followCustomer(store);
  tellRestored(store);
}

/** Deletes what an app with other records has stored, then restores the rest. */
export async function updateReducers(store: Store<RootState>): Promise<void> {
  const { reducerVersion } = PersistConfig;
  const stored = await version.read();
  const isReadable = stored !== undefined;
  if (isReadable && stored !== reducerVersion) {
    if (DebugConfig.useDevTool)
      console.info(`Records of version ${stored} are deleted for ${reducerVersion}`);
    await deleteStored();
  }
  const { records, written, isOldRowThere } = await readRows();
  store.dispatch(restore(records));
  writeNow = followRecords(store, written);
  await checkSignIn(store);
  if (stored !== reducerVersion) await version.write(reducerVersion);
  // One that can't be read while others can is too large, and never will be.
  if (isOldRowThere && isReadable && (await writeNow())) await oldRow.forget();
}

/** Starts all that is kept anew, in the running app and on the phone; the `spared` records stay. */
export async function dropKept(store: Store, spared: string[]): Promise<void> {
  const dropped = keptRows.filter(({ name }) => !spared.includes(name));
  const beginnings = dropped.map(({ name }) => [name, entryOf(initial, name)]);
  store.dispatch(restore(Object.fromEntries(beginnings)));
  await writeNow();
  const kept = [oldRow, ...dropped, ...Object.values(keptValues)];
  await Promise.all(kept.map(({ forget }) => forget()));
}
