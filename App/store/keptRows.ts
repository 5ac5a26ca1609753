import type { GenericSchema } from 'valibot';
import { entryOf } from '@/basics/entryOf';
import { readRecord } from '@/basics/readRecord';
import { keptValue } from '@/platform/keep';
import { anything, byKey, read, text } from '@/types/readers';
import { keptRecords } from './kept';
import PersistConfig from './PersistConfig';
import { combined } from './records';

export type Fields = Record<string, unknown>;
export type Records = Record<string, Fields>;

const { key } = PersistConfig;

export const initial = combined(undefined, { type: '@@domvela/INITIAL' }) as unknown as Records;

const rowOf = (name: string, schemas: Record<string, GenericSchema>) => ({
  name,
  ...keptValue(`${key}:${name}`, () => byKey(anything)),

  /** What is kept of the record. */
  fieldsOf(records: Records): Fields {
    const record = entryOf(records, name);
    return Object.fromEntries(Object.keys(schemas).map((field) => [field, entryOf(record, field)]));
  },

  /** Each field as it was kept, or as it begins. */
  recordOf(kept: Fields): Fields {
    const fields = Object.entries(schemas)
      .map(([field, schema]) => [field, read(schema, entryOf(kept, field))])
      .filter(([, value]) => value !== undefined);
    return { ...entryOf(initial, name), ...Object.fromEntries(fields) };
  },
});

/** Each record has a row of its own: a garbled one, or one too large to be read, loses only itself. */
export const keptRows = Object.entries(keptRecords).map(([name, schemas]) => rowOf(name, schemas));

/** Older versions have kept all records in this one, each as a text. */
export const oldRow = keptValue(key, () => byKey(text));

/** Reads what the phone has kept: the records, and what of them lies in its own row. */
export async function readRows() {
  const [old, ...own] = await Promise.all([oldRow.read(), ...keptRows.map((row) => row.read())]);
  const records: Records = {};
  const written = new Map<string, Fields>();
  for (const [place, { name, fieldsOf, recordOf }] of keptRows.entries()) {
    const kept = own[place] ?? readRecord(entryOf(old ?? {}, name));
    if (kept) records[name] = recordOf(kept);
    if (own[place] || !kept) written.set(name, fieldsOf(kept ? records : initial));
  }
  return { records, written, isOldRowThere: old !== null };
}
