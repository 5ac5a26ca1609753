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

const keyOf = (name: string) => `${key}:${name}`;

const rowOf = (name: string, schemas: Record<string, GenericSchema>) => ({
  name,
  key: keyOf(name),
  ...keptValue(keyOf(name), () => byKey(anything)),

  keeps: (field: string) => Object.hasOwn(schemas, field),

  /** What is kept of a record. */
  fieldsOf: (record: Fields | undefined): Fields =>
    Object.fromEntries(Object.keys(schemas).map((field) => [field, entryOf(record, field)])),

  /** The fields that were kept, as the app reads them. */
  parse(kept: Fields): Fields {
    const fields = Object.entries(schemas)
      .map(([field, schema]) => [field, read(schema, entryOf(kept, field))])
      .filter(([, value]) => value !== undefined);
    return Object.fromEntries(fields);
  },
});

/** Each record has a row of its own: a garbled one loses only itself. */
export const keptRows = Object.entries(keptRecords).map(([name, schemas]) => rowOf(name, schemas));

/** The records that tell who is signed in. */
export const ofCustomer = ['auth', 'user'];

/** Older versions have kept all records in this one, each as a text. */
export const oldRow = keptValue(key, () => byKey(text));

export interface KeptRow {
  row: (typeof keptRows)[number];
  /** Null where there is nothing, undefined while the phone doesn't let the app look. */
  kept: Fields | null | undefined;
  /** It lies only there, or beside what the app keeps no more: it is to be written anew. */
  isOutdated: boolean;
}

/** Reads what the phone has kept of each record. */
export async function readRows() {
  const [old, ...own] = await Promise.all([oldRow.read(), ...keptRows.map((row) => row.read())]);
  const rows = keptRows.map((row, place): [string, KeptRow] => {
    const inOldRow = old && readRecord(entryOf(old, row.name));
    const kept = own[place] === null ? inOldRow : own[place];
    return [
      row.name,
      {
        row,
        kept: kept && row.parse(kept),
        isOutdated: own[place]
          ? !Object.keys(own[place]).every(row.keeps)
          : own[place] === null && Boolean(inOldRow),
      },
    ];
  });
  return Object.fromEntries(rows) as Record<keyof typeof keptRecords, KeptRow>;
}
