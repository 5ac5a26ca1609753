import type { ProfileTabParams } from '@/navigation/params';
import type { RootState } from '@/store/records';

type Records = Pick<RootState, 'user' | 'membership'>;

/**
 * Whether the page asks for a phone number, at each visit. It waits while the profile is loading: the
 * number may have been added elsewhere.
 */
export const isPhoneMissing = ({ user: { user, fetching } }: Pick<RootState, 'user'>): boolean =>
  !fetching && user?.phone === '' && !user.is_phone_valid;

/** Who has just connected a card is a member, though the profile may say so only later. */
const isMember = ({ user: { user }, membership }: Records) =>
  user?.is_paid_member || membership.successConnect;

/**
 * Whether to ask the back end for a card that waits for this customer. It finds none without a valid
 * phone number.
 */
export const mayHaveCard = (records: Records): boolean => {
  const { user } = records.user;
  return Boolean(user?.phone && user.is_phone_valid) && !isMember(records);
};

/** What the back end has found. Later on, it may also name a new member's own card. */
const cardCheck = (records: Records) =>
  isMember(records) ? undefined : records.membership.memberStatus?.check_result;

/** The card that the page asks to connect: it has the customer's e-mail address. */
export function cardToConnect(records: Records): string | null {
  const { card_id, status } = cardCheck(records) ?? {};
  return status === 1 && card_id && card_id !== records.membership.takenCard ? card_id : null;
}

/** Whether the card with the customer's e-mail address is somebody else's. */
export const isEmailTaken = (records: Records): boolean => cardCheck(records)?.status === 3;

/** Whether the page invites the customer to become a member; "checking" until that is known. */
export function invitationOf(records: Records): 'checking' | 'open' | null {
  if (!records.user.user?.is_allow_upgrade_member) return null;
  if (records.membership.fetchingMembershipStatus && mayHaveCard(records)) return 'checking';
  const status = cardCheck(records)?.status;
  return status === 0 || status === 2 ? 'open' : null;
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

/** Whether a member's phone number or e-mail address is known to be unverified. */
export const isUnverified = (
  { user }: RootState['user'],
  field: 'is_email_verified' | 'is_phone_verified',
): boolean => Boolean(user?.is_paid_member) && user?.member_detail?.[field] === 0;
