import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { createTurns } from '@/basics/turns';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import { type Fields, keptRows, type Records } from './keptRows';
import type { RootState } from './records';

/** The answer to a tap is drawn before what it has changed is written. */
const PAUSE_MS = 300;

const isSame = (one: Fields, other: Fields = {}) =>
  Object.entries(one).every(([name, value]) => value === entryOf(other, name));

/**
 * Keeps each record that changes, and no other; `written` is what lies in the rows. What it returns
 * writes at once, and tells whether the phone has kept all. What it refuses waits for the next change.
 */
export function followRecords(store: Store<RootState>, written: Map<string, Fields>) {
  const inTurn = createTurns();
  const refused = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () =>
    inTurn(async () => {
      clearTimeout(timer);
      timer = undefined;
      if (otherTabs.isOver()) return false;
      const records = store.getState() as unknown as Records;
      const changed = keptRows
        .map((row) => ({ row, fields: row.fieldsOf(records) }))
        .filter(({ row, fields }) => !isSame(fields, written.get(row.name)));
      await Promise.all(
        changed.map(async ({ row, fields }) => {
          written.set(row.name, fields);
          if (await row.write(fields)) refused.delete(row.name);
          else refused.add(row.name);
        }),
      );
      return !refused.size;
    });

  store.subscribe(() => {
    timer ??= setTimeout(write, PAUSE_MS);
  });
  appState.onChange((isActive) => {
    if (!isActive) write();
  });
  return write;
}
