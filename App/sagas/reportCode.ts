import { NumberWithCommas } from '@/basics/format';
import { eventType, saveUserAttributes, trackMixpanel } from '@/shop/analytics';
import { hasField } from '@/store/otpFlows';
import type { AnyOtpPurpose, OtpFlowData } from '@/types/otp';

/** Tells analytics what the shopper has done by entering a correct one-time code. */
export function reportCode(purpose: AnyOtpPurpose, flowData: OtpFlowData | null) {
  const newContact = typeof flowData === 'string' ? flowData : '';
  switch (purpose) {
    case 'changePhone':
      trackMixpanel(eventType.UPDATE_PHONE_NUMBER, { 'Phone Number': newContact });
      saveUserAttributes(newContact);
      break;
    case 'changeEmail':
      trackMixpanel(eventType.UPDATE_EMAIL, { Email: newContact });
      saveUserAttributes(newContact);
      break;
    case 'stampExchange':
      trackMixpanel(eventType.DS_SUCCESS_EXCHANGE);
      if (hasField(flowData, 'stamp')) saveUserAttributes(flowData);
      break;
    case 'redeemVoucher':
    case 'redeemVoucherOnline': {
      const nominal = hasField(flowData, 'nominal') ? flowData.nominal : undefined;
      trackMixpanel(eventType.BERHASIL_REDEEM_POINT, {
        Nominal: `Rp. ${NumberWithCommas(nominal ?? 0)}`,
      });
    }
  }
}
