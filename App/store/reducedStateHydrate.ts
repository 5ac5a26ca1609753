import PersistConfig from '@/config/PersistConfig';
import { fitKept } from '@/library/http/fit';
import { combined } from './records';

type Records = Record<string, unknown>;

export const initial: Records = combined(undefined, { type: '@@domvela/INITIAL' });

/** No request outlives the app, so a flag that says so goes back to its initial value. */
function restoredRecord(key: string, stored: unknown) {
  const record = fitKept(key, stored);
  const flags = Object.entries(initial[key] ?? {}).filter(([field]) =>
    field.startsWith('fetching'),
  );
  return record && { ...record, ...Object.fromEntries(flags) };
}

/** Puts the restored records in place of the present ones, each of them whole. */
export function reducedStateHydrate<State extends object>(
  restored: State,
  before: State,
  reduced: State,
): State {
  const stored = restored as Records;
  const present = before as Records;
  const persisted = PersistConfig.storeConfig.whitelist
    .filter((key) => key in present)
    .map((key) => [key, restoredRecord(key, stored[key]) ?? present[key]]);
  return { ...reduced, ...Object.fromEntries(persisted) };
}
