import type { Store } from 'redux';
import { otherTabs } from '@/platform/otherTabs';
import { isSameId } from '@/types/readers';
import { customerChanged } from './customer';
import { keptRows, ofCustomer } from './kept';
import type { RootState } from './records';

interface Options {
  store: Store<RootState>;
  /** What the phone has kept of the last customer is of no use any more. */
  dropSignIn: () => void;
  writeNow: () => Promise<boolean>;
}

/** Tells of each change of the customer, whichever way it came. */
export function followSignIn({ store, dropSignIn, writeNow }: Options) {
  const signedIn = () => store.getState().auth.user;
  const rows = keptRows.filter(({ name }) => ofCustomer.includes(name));
  let known = signedIn()?.customer_id;

  /** What the phone has kept of the last one goes first: a full phone would else begin with them again. */
  async function keep(hasLeft: boolean) {
    if (hasLeft) await Promise.all(rows.map((row) => row.forget()));
    await writeNow();
    otherTabs.tellSignIn();
  }

  store.subscribe(() => {
    const id = signedIn()?.customer_id;
    if (isSameId(id, known)) return;
    const hasLeft = known !== undefined;
    known = id;
    if (hasLeft) dropSignIn();
    keep(hasLeft);
    store.dispatch(customerChanged(hasLeft));
  });
}
