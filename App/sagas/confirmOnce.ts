import { isSameContact } from '@/basics/contact';
import { isSessionExpired } from '@/http/expiredSession';
import { failedBy, succeeded, successWith } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import type { ApiResponse } from '@/types/api';
import type { UserProfile } from '@/types/customer';
import type { AnyOtpPurpose, CodePayload, OtpReply } from '@/types/otp';
import type { ApiClient } from './ApiClient';
import { addToCart } from './inCart';
import { getNewVoucher } from './newVoucher';
import { profileShows } from './profileShows';
import { refuseWrongCode } from './refuseWrongCode';

type Shows = (profile: UserProfile, payload: CodePayload) => boolean;

/** Whether the profile shows that a code was accepted. */
const inProfile: { [Purpose in AnyOtpPurpose]?: Shows } = {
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
 * is done twice. `nominal` is the amount of the voucher that the code buys.
 */
export function confirmOnce(
  api: ApiClient,
  purpose: AnyOtpPurpose,
  payload: CodePayload,
  nominal?: number,
): Promise<ApiResponse<OtpReply>> {
  const confirm = async (sentPayload: CodePayload) =>
    refuseWrongCode(await api.confirmOtpFor(purpose, sentPayload));
  const send = () => confirm(payload);
  // A second try has another code, but the choice is the same.
  const { stamp, cart, otp: _, ...choice } = payload;
  if (stamp && cart) {
    const paidByStamps = { sku: cart.sku, digital_stamp: { is_digital_stamp: true } };
    return addToCart(
      api,
      [paidByStamps],
      ({ id }) => confirm({ ...payload, cart: { ...cart, minicart_id: id } }),
      { choice: paidByStamps, isGrave: true },
    );
  }
  if (purpose === 'redeemVoucher' || purpose === 'redeemVoucherOnline')
    return getNewVoucher(api, {
      type: purpose === 'redeemVoucher' ? 'offline' : 'online',
      names: [`${purpose} ${payload.voucher_code ?? payload.point_redeem}`],
      choice,
      isGrave: true,
      isWanted: ({ deal, amount }) => !deal && amount === (nominal ?? amount),
      send,
      answerFor: () => null,
    });
  if (purpose === 'deleteAccount')
    return sendOnce({
      names: [purpose],
      choice,
      send,
      read: async () => {
        const profile = await api.getProfile();
        if (isSessionExpired(profile)) return successWith(true);
        return succeeded(profile) ? successWith(false) : failedBy(profile);
      },
      // Only an expired sign-in proves that the account is closed.
      isMade: (isClosed) => isClosed,
      isGrave: true,
      shownIn: 'akun Anda dengan masuk kembali',
    });
  const isShown = inProfile[purpose];
  if (!isShown) return send();
  return sendOnce({
    names: [purpose],
    choice,
    send,
    ...profileShows(api, (profile) => isShown(profile, payload)),
  });
}
