import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { keptToken, readToken } from '@/http/token';
import { otherTabs } from '@/platform/otherTabs';
import { followRecords } from './followRecords';
import { followSignIn } from './followSignIn';
import { keptValues } from './kept';
import { initial, keptRows, oldRow, type Records } from './keptRows';
import { createRecall, type Recall } from './recall';
import type { combined, RootState } from './records';

const RESTORE = 'RESTORE';

const restore = (records: Records) => ({ type: RESTORE, records });

/** Lets kept records take the places of the present ones, each of them whole. */
export const restorable =
  (reducer: typeof combined): typeof combined =>
  (state, action) =>
    action.type === RESTORE
      ? { ...reducer(state, action), ...(action as ReturnType<typeof restore>).records }
      : reducer(state, action);

let tellRestored: (store: Store<RootState>) => void = () => {};

/** The store, once the kept records are in it or nothing was there to restore. */
export const restored = new Promise<Store<RootState>>((resolve) => {
  tellRestored = resolve;
});

/** Writes what has changed since; true when the phone has kept all. */
let writeNow = async () => true;
let kept: Recall | undefined;

export async function updateReducers(store: Store<RootState>): Promise<void> {
  const take = (records: Records) => store.dispatch(restore(records));
  const own = createRecall(store, take);
  kept = own;
  otherTabs.onSignIn(otherTabs.startAnew);
  await own.recall();
  writeNow = followRecords(store, own);
  followSignIn({ ...own, store, writeNow });
  otherTabs.onReturn(async () => {
    const [token, trusted] = await Promise.all([keptToken(), readToken()]);
    if (token !== undefined && token !== trusted) otherTabs.startAnew();
  });
  tellRestored(store);
  if ((await oldRow.read()) && (await writeNow())) await oldRow.forget();
}

/** Puts back some fields of records. */
export function putBack(store: Store<RootState>, fields: Records) {
  const records = store.getState() as unknown as Records;
  const changed = Object.entries(fields).map(([name, values]) => [
    name,
    { ...entryOf(records, name), ...values },
  ]);
  store.dispatch(restore(Object.fromEntries(changed)));
}

/** Starts all that is kept anew, in the running app and on the phone; the `spared` records stay. */
export async function dropKept(store: Store, spared: string[]): Promise<void> {
  const dropped = keptRows.filter(({ name }) => !spared.includes(name));
  for (const { name } of dropped) kept?.unread.delete(name);
  const beginnings = dropped.map(({ name }) => [name, entryOf(initial, name)]);
  store.dispatch(restore(Object.fromEntries(beginnings)));
  await writeNow();
  const rows = [oldRow, ...dropped, ...Object.values(keptValues)];
  await Promise.all(rows.map(({ forget }) => forget()));
}
