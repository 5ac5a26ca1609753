import type { RootState } from './records';

/** The signed-in customer: the whole profile or, until it is loaded, what the sign-in returned. */
export const customerOf = ({ auth, user }: Pick<RootState, 'auth' | 'user'>) =>
  auth.user && (user.user ?? auth.user);

/** Somebody else is signed in, or nobody any more. What follows is in `sagas/customer.ts`. */
export const CUSTOMER_CHANGED = 'CUSTOMER_CHANGED';

/** `hasLeft` tells that somebody was signed in before. */
export const customerChanged = (hasLeft: boolean) => ({ type: CUSTOMER_CHANGED, hasLeft });

/** Whether a member's points couldn't be loaded, or are still loading. */
export const arePointsMissing = (state: Pick<RootState, 'auth' | 'user'>) =>
  Boolean(customerOf(state)?.is_paid_member) && state.user.member.point === undefined;
