import PersistConfig from '@/config/PersistConfig';
import { combined } from './records';

type Records = Record<string, unknown>;

const initial: Records = combined(undefined, { type: '@@domvela/INITIAL' });

/** No request outlives the app, so a flag that says so goes back to its initial value. */
function withoutRunningRequests(key: string, record: unknown): unknown {
  if (!record || typeof record !== 'object' || Array.isArray(record)) return record;
  const flags = Object.entries(initial[key] ?? {}).filter(([field]) =>
    field.startsWith('fetching'),
  );
  return { ...record, ...Object.fromEntries(flags) };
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
    .map((key) => [key, stored[key] ? withoutRunningRequests(key, stored[key]) : present[key]]);
  return { ...reduced, ...Object.fromEntries(persisted) };
}
