import type { RootState } from './records';

/** The signed-in customer: the whole profile, or what the sign-in has told until it has loaded. */
export const customerOf = ({ auth, user }: Pick<RootState, 'auth' | 'user'>) =>
  auth.user && (user.user ?? auth.user);

/** A member's points that couldn't be loaded, or are still on their way. */
export const arePointsMissing = (state: Pick<RootState, 'auth' | 'user'>) =>
  Boolean(customerOf(state)?.is_paid_member) && state.user.member.point === undefined;
