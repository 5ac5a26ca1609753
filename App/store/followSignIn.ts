import type { Store } from 'redux';
import { onSessionExpired } from '@/http/session';
import { otherTabs } from '@/platform/otherTabs';
import { isSameId } from '@/types/readers';
import { awaitedCustomer } from './awaited';
import { customerChanged, customerIsBack } from './customer';
import { keptRows, ofCustomer, type Records } from './keptRows';
import type { Recall } from './recall';
import type { RootState } from './records';

interface Options extends Pick<Recall, 'dropSignIn'> {
  store: Store<RootState>;
  restore: (records: Records) => void;
  writeNow: () => Promise<boolean>;
}

/**
 * Tells of each change of the customer, whichever way it came. Whose sign-in the back end has ended is
 * awaited: nothing that this customer has opened, typed and chosen goes before somebody else signs in.
 */
export function followSignIn({ store, restore, dropSignIn, writeNow }: Options) {
  const signedIn = () => store.getState().auth.user;
  const rows = keptRows.filter(({ name }) => ofCustomer.includes(name));
  let known = signedIn()?.customer_id;
  /** The store of a customer who may come back. */
  let left: RootState | undefined;

  /** What the phone has kept of the last one goes first: a full phone would else begin with them again. */
  async function keep(hasLeft: boolean) {
    if (hasLeft) await Promise.all(rows.map((row) => row.forget()));
    await writeNow();
    otherTabs.tellSignIn();
  }

  onSessionExpired(() => {
    left = store.getState();
  });
  store.subscribe(() => {
    const id = signedIn()?.customer_id;
    if (isSameId(id, known)) return;
    const last = known;
    const hasLeft = last !== undefined;
    known = id;
    if (hasLeft) dropSignIn();
    if (id !== undefined) {
      const records = awaitedCustomer.welcome(id);
      if (records) {
        restore(records);
        store.dispatch(customerIsBack());
      }
    } else if (hasLeft && left) awaitedCustomer.waitFor(last, left);
    left = undefined;
    keep(hasLeft);
    store.dispatch(customerChanged(hasLeft));
  });
}
