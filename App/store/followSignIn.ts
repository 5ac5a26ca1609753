import type { Store } from 'redux';
import { entryOf } from '@/basics/entryOf';
import { onSessionExpired } from '@/http/session';
import { readToken, trustToken } from '@/http/token';
import { customerVisit } from '@/http/visit';
import { otherTabs } from '@/platform/otherTabs';
import type { SignedInCustomer } from '@/types/account';
import { isSameId } from '@/types/readers';
import AuthActions from './auth';
import { awaitedCustomer } from './awaited';
import { customerChanged, customerIsBack } from './customer';
import { keptRows, ofCustomer, type Records } from './keptRows';
import type { Recall } from './recall';
import type { RootState } from './records';

/** What one tab tells the others. */
interface SignIn {
  /** Missing for nobody. */
  user?: SignedInCustomer | null;
  token: string | null;
  /** The last customer didn't want to go, and may sign in again. */
  isAwaited: boolean;
}

/** Another version of the app may be open there. */
const isSignIn = (told: unknown): told is SignIn =>
  typeof told === 'object' && told !== null && 'token' in told;

interface Options extends Pick<Recall, 'dropSignIn' | 'written'> {
  store: Store<RootState>;
  restore: (records: Records) => void;
  writeNow: () => Promise<boolean>;
}

/**
 * Tells of each change of the customer, whichever way it came. Whose sign-in the back end has ended is
 * awaited, in each tab: nothing that this customer has opened, typed and chosen goes before somebody else
 * signs in. Gives back what takes over the sign-in of another tab.
 */
export function followSignIn({ store, restore, dropSignIn, written, writeNow }: Options) {
  const signedIn = () => store.getState().auth.user;
  const rows = keptRows.filter(({ name }) => ofCustomer.includes(name));
  let known = signedIn()?.customer_id;
  /** The store of a customer who may come back. */
  let left: RootState | undefined;
  let isElsewhere = false;

  /** What the phone has kept of the last one goes first: a full phone would else begin with them again. */
  async function keep(hasLeft: boolean) {
    if (hasLeft) await Promise.all(rows.map((row) => row.forget()));
    await writeNow();
    const isAwaited = awaitedCustomer.id() !== undefined;
    const signIn: SignIn = { user: signedIn(), token: await readToken(), isAwaited };
    otherTabs.tellSignIn(signIn);
  }

  /** The other tab has kept the change, and told the services. */
  function takeOver(hasLeft: boolean) {
    const records = store.getState() as unknown as Records;
    for (const row of rows) written.set(row.name, row.fieldsOf(entryOf(records, row.name)));
    if (hasLeft) customerVisit.end();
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
    if (isElsewhere) return takeOver(hasLeft);
    keep(hasLeft);
    store.dispatch(customerChanged(hasLeft));
  });

  return (told: unknown) => {
    if (!isSignIn(told)) return otherTabs.startAnew();
    const { user, token, isAwaited } = told;
    const present = known ?? awaitedCustomer.id();
    if (!user && (isAwaited ? known : present) === undefined) return;
    const isSame = user ? isSameId(user.customer_id, present) : isAwaited;
    if (!isSame) return otherTabs.startAnew();
    trustToken(token, user?.customer_id);
    isElsewhere = true;
    left = user ? undefined : store.getState();
    if (user) restore({ auth: { ...store.getState().auth, user } });
    else store.dispatch(AuthActions.authLogoutSuccess());
    isElsewhere = false;
  };
}
