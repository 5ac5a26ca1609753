import { sendAndCompare } from '@/library/http/sendAndCompare';
import type { CodePayload, CodePurpose } from '@/types/otp';
import type { ApiClient } from './ApiClient';

/** Confirms a code; what points have paid for isn't paid for again because the answer was lost. */
export function confirmOnce(api: ApiClient, purpose: CodePurpose, payload: CodePayload) {
  const send = () => api.confirmOtpFor(purpose, payload);
  if (purpose === 'redeemVoucher' || purpose === 'redeemVoucherOnline')
    return sendAndCompare({
      change: [purpose, payload.voucher_code ?? payload.point_redeem],
      send,
      read: api.getMemberSummary,
      isMade: (now, before) => now.point < before.point,
    });
  return send();
}
