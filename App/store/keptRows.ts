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

const schemas: Record<string, Record<string, GenericSchema>> = keptRecords;
const { key } = PersistConfig;

/** Each record has a row of its own: a garbled one, or one too large to be read, loses only itself. */
export const keptRows = Object.keys(schemas).map((name) => ({
  name,
  ...keptValue(`${key}:${name}`, () => byKey(anything)),
}));

/** Older versions have kept all records in this one, each as a text. */
export const oldRow = keptValue(key, () => byKey(text));

export const initial = combined(undefined, { type: '@@domvela/INITIAL' }) as unknown as Records;

/** What is kept of a record. */
export const keptFields = (name: string, records: Records): Fields =>
  Object.fromEntries(
    Object.keys(entryOf(schemas, name) ?? {}).map((field) => [
      field,
      entryOf(entryOf(records, name), field),
    ]),
  );

/** Each field as it was kept, or as it begins. */
function restoredRecord(name: string, row: Fields): Fields {
  const fields = Object.entries(entryOf(schemas, name) ?? {}).map(([field, schema]) => [
    field,
    read(schema, entryOf(row, field)),
  ]);
  return {
    ...entryOf(initial, name),
    ...Object.fromEntries(fields.filter(([, value]) => value !== undefined)),
  };
}

/** Reads what the phone has kept: the records, and what of them lies in its own row. */
export async function readRows() {
  const [old, ...own] = await Promise.all([oldRow.read(), ...keptRows.map((row) => row.read())]);
  const records: Records = {};
  const written = new Map<string, Fields>();
  for (const [place, { name }] of keptRows.entries()) {
    const row = own[place] ?? readRecord(entryOf(old ?? {}, name));
    if (row) records[name] = restoredRecord(name, row);
    if (own[place] || !row) written.set(name, keptFields(name, row ? records : initial));
  }
  return { records, written, isOldRowThere: old !== null };
}
