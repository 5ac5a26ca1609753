import type { Store } from 'redux';
import { type Persistor, persistStore, REHYDRATE } from 'redux-persist';
import { entryOf } from '@/basics/entryOf';
import DebugConfig from '@/config/DebugConfig';
import { forgetToken, lacksToken } from '@/http/token';
import { otherTabs } from '@/platform/otherTabs';
import { storage } from '@/platform/storage';
import { isSameId } from '@/types/readers';
import AuthActions from './auth';
import PersistConfig from './PersistConfig';
import type { RootState } from './records';
import { initial } from './reducedStateHydrate';

let tellRestored: (store: Store<RootState>) => void = () => {};

/** The store, once the persisted records are in it or nothing was there to restore. */
export const restored = new Promise<Store<RootState>>((resolve) => {
  tellRestored = resolve;
});

let persistor: Persistor | undefined;

async function deleteStored() {
  await persistor?.purge();
  await Promise.all([
    storage.setItem('minicart_id', ''),
    storage.setItem('auth', ''),
    forgetToken(),
  ]);
}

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
    persistor?.flush().then(otherTabs.restart);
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
  persistor = persistStore(
    store,
    // @ts-expect-error redux-persist reads this option, its types don't know it
    { manualPersist: true },
    () => checkSignIn(store),
  );
  const { reducerVersion } = PersistConfig;
  try {
    const storedVersion = await storage.getItem('reducerVersion');
    if (storedVersion !== reducerVersion) {
      if (DebugConfig.useDevTool)
        console.info(`Records of version ${storedVersion} are deleted for ${reducerVersion}`);
      await deleteStored();
    }
  } catch {
    // A storage that fails costs the shopper the kept records, never the app.
  }
  persistor.persist();
  await storage.setItem('reducerVersion', reducerVersion).catch(() => {});
}

/** Starts the kept records anew, in the running app and on the phone; the `spared` ones stay. */
export async function dropKept(store: Store, spared: string[]): Promise<void> {
  const { key, whitelist } = PersistConfig.storeConfig;
  const dropped = whitelist.filter((name) => !spared.includes(name));
  const payload = Object.fromEntries(dropped.map((name) => [name, entryOf(initial, name)]));
  store.dispatch({ type: REHYDRATE, key, payload });
  await persistor?.flush();
}
