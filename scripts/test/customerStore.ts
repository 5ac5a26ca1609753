import AuthActions from '@/store/auth';
import UserActions from '@/store/user';
import { createTestStore } from './appStore';

/** What every sample account opens with. */
export const password = 'rumahku123';
/** The code that is right everywhere. */
export const otp = '123456';

/** The app's store for tests of customers; each test begins with nobody signed in. */
export function createCustomerStore() {
  const app = createTestStore();
  const { backend, store, ask, until } = app;

  const signOut = () => ask(AuthActions.authLogout(), ({ auth }) => !auth.fetching && !auth.user);

  const signIn = async (email: string) => {
    await ask(AuthActions.authRequest({ email, password }), ({ auth }) => auth.user);
    return until(({ user }) => !user.fetching && !user.fetchingWishlist && user.user);
  };

  const profile = () => ask(UserActions.userRequest(), ({ user }) => !user.fetching && user.user);

  beforeEach(async () => {
    await signOut();
    store.dispatch(AuthActions.authInit());
    await backend.reset();
  });

  return { ...app, signIn, signOut, profile };
}
