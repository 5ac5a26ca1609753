import type { RootState } from './records';

/** Who is signed in: the whole profile once it has come, until then what the sign-in has told. */
export const customerOf = ({ auth, user }: Pick<RootState, 'auth' | 'user'>) =>
  auth.user && (user.user ?? auth.user);
