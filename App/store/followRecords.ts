import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { isSame } from '@/basics/isSame';
import { createQueue } from '@/basics/queue';
import { appState } from '@/platform/appState';
import { otherTabs } from '@/platform/otherTabs';
import { keptRows, ofCustomer, type Records } from './keptRows';
import type { Recall } from './recall';
import type { RootState } from './records';

/** The answer to a tap is drawn before what it has changed is written. */
const PAUSE_MS = 300;

/**
 * Keeps each record that changes, and no other. What it returns writes at once, and tells whether the
 * phone has kept all. A row that it hasn't let the app read is read before anything is written over it.
 */
export function followRecords(store: Store<RootState>, { unread, written, recall }: Recall) {
  const inTurn = createQueue();
  const refused = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () =>
    inTurn(async () => {
      clearTimeout(timer);
      timer = undefined;
      if (otherTabs.isOver()) return false;
      await recall();
      const records = store.getState() as unknown as Records;
      // Another tab may be signing in, and a browser may show this one an old row for seconds.
      const isGuests = otherTabs.mayBeThere && !records.auth?.user && !written.get('auth')?.user;
      const changed = keptRows
        .filter(({ name }) => !unread.has(name) && !(isGuests && ofCustomer.includes(name)))
        .map((row) => ({ row, fields: row.fieldsOf(entryOf(records, row.name)) }))
        .filter(({ row, fields }) => !isSame(fields, written.get(row.name)));
      await Promise.all(
        changed.map(async ({ row, fields }) => {
          written.set(row.name, fields);
          if (await row.write(fields)) refused.delete(row.name);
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
