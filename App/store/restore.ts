import type { Store } from 'redux';
import { type Persistor, persistStore } from 'redux-persist';
import DebugConfig from '@/config/DebugConfig';
import PersistConfig from '@/config/PersistConfig';
import { forgetToken } from '@/library/http/token';
import { storage } from '@/platform/storage';

let tellRestored: () => void = () => {};

/** Resolves once the persisted records are in the store, or nothing was there to restore. */
export const restored = new Promise<void>((resolve) => {
  tellRestored = resolve;
});

async function deleteStored(persistor: Persistor) {
  await persistor.purge();
  await Promise.all([
    storage.setItem('minicart_id', ''),
    storage.setItem('auth', ''),
    forgetToken(),
  ]);
}

/** Deletes what an app with other records has stored, then restores the rest. */
export async function updateReducers(store: Store): Promise<void> {
  const persistor = persistStore(
    store,
    // @ts-expect-error redux-persist reads this option, its types don't know it
    { manualPersist: true },
    tellRestored,
  );
  const { reducerVersion } = PersistConfig;
  try {
    const storedVersion = await storage.getItem('reducerVersion');
    if (storedVersion !== reducerVersion) {
      if (DebugConfig.useDevTool)
        console.info(`Records of version ${storedVersion} are deleted for ${reducerVersion}`);
      await deleteStored(persistor);
    }
  } catch {
    // A storage that fails costs the shopper the kept records, never the app.
  }
  persistor.persist();
  await storage.setItem('reducerVersion', reducerVersion).catch(() => {});
}
