import { isSameContact } from '@/library/contact';
import { answered, failedBy, isRefused } from '@/library/http/outcome';
import { sendAndCompare } from '@/library/http/sendAndCompare';
import { notMade, sendOnce } from '@/library/http/sendOnce';
import type { ApiResponse } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { UserProfile } from '@/types/customer';
import type { CodePayload, CodePurpose, OtpReply } from '@/types/otp';
import type { ApiClient } from './ApiClient';
import { changeOwnCart } from './ownCart';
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

/**
 * Confirms a code. After a lost answer it finds out whether the code was accepted, so that nothing
 * is done twice.
 */
export function confirmOnce(
  api: ApiClient,
  purpose: CodePurpose,
  payload: CodePayload,
  known: Cart | null,
): Promise<ApiResponse<OtpReply>> {
  const send = () => api.confirmOtpFor(purpose, payload);
  const { stamp, cart } = payload;
  if (stamp && cart)
    return changeOwnCart(api, known, [purpose, stamp.product_digital_stamps_id], (minicart_id) =>
      api.confirmOtpFor(purpose, { ...payload, cart: { ...cart, minicart_id } }),
    );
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
