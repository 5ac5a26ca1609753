import type { RootState } from './records';

/** The signed-in customer: the whole profile, or what the sign-in has told until it has loaded. */
export const customerOf = ({ auth, user }: Pick<RootState, 'auth' | 'user'>) =>
  auth.user && (user.user ?? auth.user);

/** Somebody else is signed in, or nobody any more. All that follows it stands in `sagas/customer.ts`. */
export const CUSTOMER_CHANGED = 'CUSTOMER_CHANGED';

/** `hasLeft` tells that somebody was signed in before. */
export const customerChanged = (hasLeft: boolean) => ({ type: CUSTOMER_CHANGED, hasLeft });

/** A member's points that couldn't be loaded, or are still on their way. */
export const arePointsMissing = (state: Pick<RootState, 'auth' | 'user'>) =>
  Boolean(customerOf(state)?.is_paid_member) && state.user.member.point === undefined;
