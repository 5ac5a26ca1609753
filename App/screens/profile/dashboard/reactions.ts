import type { ProfileTabParams } from '@/navigation/params';
import type { RootState } from '@/store/records';

export type Records = Pick<RootState, 'user' | 'membership'>;

export type Reaction = { type: 'say'; text: string } | { type: 'checkPhone' };

/** The refusal for a customer who is a member already. It isn't shown, as the profile says so. */
export const ALREADY_MEMBER = 'User is already a paid member';

/** What the profile page does after a change of its records, in this order. */
export function reactionsTo(before: Records, now: Records): Reaction[] {
  const hasEnded = (record: keyof Records) => before[record].fetching && !now[record].fetching;
  const { membership } = now;
  const reactions: Reaction[] = [];

  if (hasEnded('membership') && membership.err && membership.err !== ALREADY_MEMBER)
    reactions.push({ type: 'say', text: membership.err });
  // A refetch in the background may bring a phone number that has just been added.
  const isPhoneNew = !hasValidPhone(before.user.user) && hasValidPhone(now.user.user);
  if (hasEnded('user') || isPhoneNew) reactions.push({ type: 'checkPhone' });
  return reactions;
}

/** What a link to the profile tab has named; null until the page can open that. */
export function linkedPart(
  { from, destination }: ProfileTabParams = {},
  canUpgrade: boolean,
): 'benefits' | 'vouchers' | null {
  if (from !== 'deeplink') return null;
  if (destination === 'voucherRedeem') return 'vouchers';
  return destination === 'membership' && canUpgrade ? 'benefits' : null;
}

/** The back end may name a member's own card, too: only other customers can act on the answer. */
const cardCheck = ({ user: { user }, membership: { memberStatus } }: Records) =>
  user?.is_paid_member ? undefined : memberStatus?.check_result;

/** The member card that has this customer's e-mail address, but isn't connected yet. */
export function cardToConnect(records: Records): string | null {
  const { err, takenCard } = records.membership;
  const { card_id, status } = cardCheck(records) ?? {};
  return status === 1 && !err && card_id && card_id !== takenCard ? card_id : null;
}

/** Whether somebody else's member card has this customer's e-mail address. */
export const isEmailTaken = (records: Records): boolean => cardCheck(records)?.status === 3;

/** Whether a member's phone number or e-mail address is known to be unverified. */
export const isUnverified = (
  { user }: RootState['user'],
  field: 'is_email_verified' | 'is_phone_verified',
): boolean => Boolean(user?.is_paid_member) && user?.member_detail?.[field] === 0;

export const hasValidPhone = (user: RootState['user']['user']): boolean =>
  Boolean(user?.is_phone_valid && user.phone !== '');

/**
 * Whether it isn't known yet if this customer already has a card. The page of a member card resets
 * that; it is requested again as soon as the profile has loaded.
 */
export function isCheckingCard({ user: { user }, membership }: Records): boolean {
  const { fetchingMembershipStatus, memberStatus, err, successConnect } = membership;
  const isKnown = memberStatus || err || successConnect;
  return hasValidPhone(user) && (fetchingMembershipStatus || !isKnown);
}

/** Once the profile has loaded: "ask" for a missing phone number, or load the card's "status". */
export function phoneCheck({ user: { user }, membership }: Records): 'ask' | 'status' | null {
  if (!user) return null;
  if (!user.is_phone_valid && user.phone === '') return 'ask';
  const mayHaveCard = hasValidPhone(user) && !user.is_paid_member && !membership.memberStatus;
  return mayHaveCard ? 'status' : null;
}
