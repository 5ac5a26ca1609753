import DebugConfig from '@/config/DebugConfig';
import { forgetToken } from '@/http/token';
import { keptText } from '@/platform/keep';
import { keptRows, oldRow } from './keptRows';
import PersistConfig from './PersistConfig';

const version = keptText('reducerVersion');

async function deleteStored() {
  const done = await Promise.all([
    oldRow.forget(),
    ...keptRows.map((row) => row.forget()),
    keptText('minicart_id').write(''),
    keptText('auth').write(''),
    forgetToken(),
  ]);
  return done.every(Boolean);
}

/**
 * Deletes what an app with other records has stored. Rows without a version are this one's: the phone has
 * refused to keep it. False while the phone doesn't let the app look.
 */
export async function areRowsOwn(): Promise<boolean> {
  const { reducerVersion } = PersistConfig;
  const stored = await version.read();
  if (stored === undefined) return false;
  if (stored === reducerVersion) return true;
  if (stored && DebugConfig.useDevTool)
    console.info(`Records of version ${stored} are deleted for ${reducerVersion}`);
  if (!stored || (await deleteStored())) await version.write(reducerVersion);
  return true;
}
