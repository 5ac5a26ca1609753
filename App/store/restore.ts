import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { otherTabs } from '@/platform/otherTabs';
import { isSameId } from '@/types/readers';
import { customerChanged } from './customer';
import { followRecords } from './followRecords';
import { followTabs } from './followTabs';
import { keptValues } from './kept';
import { initial, keptRows, ofCustomer, oldRow, type Records } from './keptRows';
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

/**
 * Tells of each change of the customer, whichever way it came. What the phone has kept of the last one goes
 * first: a full phone would else begin with them again. Other tabs would keep their own customer, or none:
 * they start anew once the change is kept for them to read.
 */
function followCustomer(store: Store<RootState>, { dropSignIn }: Recall) {
  const signedIn = () => store.getState().auth.user?.customer_id;
  const rows = keptRows.filter(({ name }) => ofCustomer.includes(name));
  let known = signedIn();
  store.subscribe(() => {
    if (isSameId(signedIn(), known)) return;
    const hasLeft = known !== undefined;
    known = signedIn();
    if (hasLeft) dropSignIn();
    Promise.all(hasLeft ? rows.map((row) => row.forget()) : [])
      .then(writeNow)
      .then(otherTabs.restart);
    store.dispatch(customerChanged(hasLeft));
  });
}

export async function updateReducers(store: Store<RootState>): Promise<void> {
  const take = (records: Records) => store.dispatch(restore(records));
  const own = createRecall(store, take);
  kept = own;
  await own.recall();
  writeNow = followRecords(store, own);
  followCustomer(store, own);
  followTabs(take);
  tellRestored(store);
  if ((await oldRow.read()) && (await writeNow())) await oldRow.forget();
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
