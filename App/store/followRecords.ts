import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { createTurns } from '@/basics/turns';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import { type Fields, type KeptRow, keptRows, type Records } from './keptRows';
import type { Recall } from './recall';
import type { RootState } from './records';

/** The answer to a tap is drawn before what it has changed is written. */
const PAUSE_MS = 300;

const changesOf = (now: Fields, before: Fields = {}): Fields =>
  Object.fromEntries(
    Object.entries(now).filter(([name, value]) => value !== entryOf(before, name)),
  );

/** What lies in a row with the changes of this tab: another one may have kept the rest anew. */
async function withOthers({ read, keeps }: KeptRow['row'], fields: Fields, changes: Fields) {
  const kept = Object.entries((await read()) ?? {}).filter(([name]) => keeps(name));
  return { ...fields, ...Object.fromEntries(kept), ...changes };
}

/**
 * Keeps each record that changes, and no other. What it returns writes at once, and tells whether the
 * phone has kept all. A row that it hasn't let the app read is read before anything is written over it.
 */
export function followRecords(store: Store<RootState>, { unread, written, recall }: Recall) {
  const inTurn = createTurns();
  const refused = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () =>
    inTurn(async () => {
      clearTimeout(timer);
      timer = undefined;
      if (otherTabs.isOver()) return false;
      await recall();
      const records = store.getState() as unknown as Records;
      const changed = keptRows
        .filter(({ name }) => !unread.has(name))
        .map((row) => ({ row, fields: row.fieldsOf(entryOf(records, row.name)) }))
        .map((each) => ({ ...each, changes: changesOf(each.fields, written.get(each.row.name)) }))
        .filter(({ changes }) => Object.keys(changes).length);
      await Promise.all(
        changed.map(async ({ row, fields, changes }) => {
          written.set(row.name, fields);
          if (await row.write(await withOthers(row, fields, changes))) refused.delete(row.name);
          else refused.add(row.name);
        }),
      );
      return !refused.size && !unread.size;
    });

  store.subscribe(() => {
    timer ??= setTimeout(write, PAUSE_MS);
  });
  // A phone that was locked when the app began is open once the shopper sees the app.
  appState.onChange(write);
  return write;
}
