import { isSameContact } from '@/basics/contact';
import { answered, failedBy, isRefused, succeeded } from '@/http/outcome';
import { sendAndCompare } from '@/http/sendAndCompare';
import { notMade, sendOnce, unsentBy } from '@/http/sendOnce';
import { followChange } from '@/http/subjects';
import type { ApiResponse } from '@/types/api';
import type { UserProfile } from '@/types/customer';
import type { StampExchange } from '@/types/membership';
import type { CodePayload, CodePurpose, OtpReply } from '@/types/otp';
import type { ApiClient } from './ApiClient';
import { findCart } from './ownCart';
import { profileShows } from './profileShows';

type Shows = (profile: UserProfile, payload: CodePayload) => boolean;

/** Whether the profile shows that a code was accepted. */
const inProfile: { [Purpose in CodePurpose]?: Shows } = {
  validatePhone: ({ is_phone_valid, member_detail }) =>
    (member_detail?.is_phone_verified ?? Number(is_phone_valid)) === 1,
  changePhone: ({ phone, member_detail }, { new_phone }) =>
    isSameContact(new_phone, phone) &&
    isSameContact(new_phone, member_detail?.member_phone ?? phone),
  changeEmail: ({ email, member_detail }, { new_email }) =>
    isSameContact(new_email, email) &&
    isSameContact(new_email, member_detail?.member_email ?? email),
};

/** The product may lie in the cart already, so only the stamps tell whether they have paid for it. */
async function exchangeStamps(
  api: ApiClient,
  payload: CodePayload & Pick<StampExchange, 'stamp' | 'cart'>,
) {
  const change = ['stamps', payload.stamp.product_digital_stamps_id];
  const found = await findCart(api, null);
  if (!succeeded(found)) return unsentBy(change, found);
  const cart = { ...payload.cart, minicart_id: found.data?.data?.id ?? null };
  const exchange = sendAndCompare({
    change,
    send: () => api.confirmOtpFor('stampExchange', { ...payload, cart }),
    read: api.getStampBalance,
    isMade: (now, before) => now.currentStamp < before.currentStamp,
  });
  // The cart is loaded again only after the outcome is known.
  return followChange(['cart'], exchange);
}

/**
 * Confirms a code. After a lost answer it finds out whether the code was accepted, so that nothing
 * is done twice.
 */
export function confirmOnce(
  api: ApiClient,
  purpose: CodePurpose,
  payload: CodePayload,
): Promise<ApiResponse<OtpReply>> {
  const send = () => api.confirmOtpFor(purpose, payload);
  const { stamp, cart } = payload;
  if (stamp && cart) return exchangeStamps(api, { ...payload, stamp, cart });
  if (purpose === 'redeemVoucher' || purpose === 'redeemVoucherOnline')
    return sendAndCompare({
      change: [purpose, payload.voucher_code ?? payload.point_redeem],
      send,
      read: api.getMemberSummary,
      isMade: (now, before) => now.point < before.point,
    });
  if (purpose === 'deleteAccount')
    return sendOnce(purpose, send, async () => {
      const profile = await api.getProfile();
      // The account is closed: its sign-in no longer works.
      if (isRefused(profile)) return answered(null);
      return profile.ok ? notMade : failedBy(profile);
    });
  const isShown = inProfile[purpose];
  if (!isShown) return send();
  const { otp: _, ...change } = payload;
  return sendOnce([purpose, change], send, () =>
    profileShows(api, (profile) => isShown(profile, payload)),
  );
}
