import { NumberWithCommas } from '@/basics/format';
import { eventType, saveUserAttributes, trackMixpanel } from '@/shop/analytics';
import { holds } from '@/store/otpFlows';
import type { AnyOtpPurpose, OtpFlowData } from '@/types/otp';

/** Tells analytics what a right code has done. */
export function reportCode(purpose: AnyOtpPurpose, temp: OtpFlowData | null) {
  const changed = typeof temp === 'string' ? temp : '';
  switch (purpose) {
    case 'changePhone':
      trackMixpanel(eventType.UPDATE_PHONE_NUMBER, { 'Phone Number': changed });
      saveUserAttributes(changed);
      break;
    case 'changeEmail':
      trackMixpanel(eventType.UPDATE_EMAIL, { Email: changed });
      saveUserAttributes(changed);
      break;
    case 'stampExchange':
      trackMixpanel(eventType.DS_SUCCESS_EXCHANGE);
      if (holds(temp, 'stamp')) saveUserAttributes(temp);
      break;
    case 'redeemVoucher':
    case 'redeemVoucherOnline': {
      const nominal = holds(temp, 'nominal') ? temp.nominal : undefined;
      trackMixpanel(eventType.BERHASIL_REDEEM_POINT, {
        Nominal: `Rp. ${NumberWithCommas(nominal ?? 0)}`,
      });
    }
  }
}
