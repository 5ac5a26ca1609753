import { entryOf } from '@/basics/entryOf';
import { read } from '@/types/readers';
import { kept } from './kept';
import PersistConfig from './PersistConfig';
import { combined } from './records';

type Records = Record<string, unknown>;

export const initial: Records = combined(undefined, { type: '@@domvela/INITIAL' });

const isRecord = (value: unknown): value is Records =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Each field as it was kept, or as it begins; no request outlives the app. */
function restoredRecord(key: string, stored: unknown) {
  const beginning = entryOf(initial, key);
  if (!isRecord(stored) || !isRecord(beginning)) return undefined;
  const fields = Object.entries(beginning).map(([name, first]) => {
    if (name.startsWith('fetching')) return [name, first];
    const value = entryOf(stored, name);
    const schema = entryOf(entryOf(kept, key), name);
    if (schema) return [name, read(schema, value) ?? first];
    const isSameKind = typeof value === typeof first || (first === null && !isRecord(value));
    return [name, isSameKind && value !== undefined ? value : first];
  });
  return Object.fromEntries(fields);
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
    .map((key) => [key, restoredRecord(key, entryOf(stored, key)) ?? entryOf(present, key)]);
  return { ...reduced, ...Object.fromEntries(persisted) };
}
