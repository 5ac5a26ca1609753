import type { Action } from 'redux';
import { eventType, trackMixpanel } from '@/shop/analytics';
import OtpActions from '@/store/otp';
import { holds } from '@/store/otpFlows';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import type { OtpPurpose } from '@/types/otp';

type Otp = Pick<RootState['otp'], 'dataChoices' | 'dataTemp' | 'generateData'>;

/**
 * What the customer confirms with the current code; null for a payment at the till and for a code
 * on a chosen channel.
 */
export const purposeOf = ({ dataChoices }: Otp): OtpPurpose | null =>
  typeof dataChoices === 'string' ? dataChoices : null;

const textIn = ({ dataTemp }: Otp) => (typeof dataTemp === 'string' ? dataTemp : '');

/** The action that has the typed code checked for the running flow. */
export function verifyCodeAction(running: Otp, otp: string, onEnd?: Callback): Action {
  const { dataTemp: temp } = running;
  switch (purposeOf(running)) {
    case 'validatePhone':
      return OtpActions.otpVerifyValidatePhoneRequest({ otp }, onEnd);
    case 'changePhone':
      return OtpActions.otpVerifyChangePhoneRequest({ new_phone: textIn(running), otp }, onEnd);
    case 'changeEmail':
      return OtpActions.otpVerifyChangeEmailRequest({ new_email: textIn(running), otp }, onEnd);
    case 'redeemVoucher':
      if (!holds(temp, 'voucherCode')) break;
      return OtpActions.otpVerifyVoucherRequest({ voucher_code: temp.voucherCode, otp }, onEnd);
    case 'redeemVoucherOnline':
      if (!holds(temp, 'point_redeem')) break;
      return OtpActions.otpVerifyVoucherRedeemOnlineRequest(
        {
          point_redeem: temp.point_redeem,
          otp,
          skip_cart: true,
        },
        onEnd,
      );
    case 'deleteAccount':
      if (!holds(temp, 'reasonId')) break;
      return OtpActions.otpVerifyDeleteAccountRequest(
        { data: { reasonId: temp.reasonId, otp } },
        onEnd,
      );
    case 'stampExchange':
      if (!holds(temp, 'stamp')) break;
      return OtpActions.otpVerifyStampExchangeRequest(
        { ...temp, stamp: { ...temp.stamp, otp } },
        onEnd,
      );
  }
  return OtpActions.otpPayWithPointRequest({ otp }, onEnd);
}

/** The action that requests another code for the running flow; null where none can be sent. */
export function resendCodeAction(running: Otp): Action | null {
  const { dataTemp: temp, generateData } = running;
  switch (purposeOf(running)) {
    case 'validatePhone':
      return OtpActions.otpValidatePhoneRequest();
    case 'changePhone':
      return OtpActions.otpChangePhoneRequest({ new_phone: textIn(running) });
    case 'changeEmail':
      return OtpActions.otpChangeEmailRequest({ new_email: textIn(running) });
    case 'redeemVoucher':
      if (!holds(temp, 'voucherCode')) return null;
      return OtpActions.otpVoucherRequest({ voucherCode: temp.voucherCode });
    case 'redeemVoucherOnline':
      if (!holds(temp, 'point_redeem')) return null;
      return OtpActions.otpVoucherRedeemOnlineRequest({
        point_redeem: temp.point_redeem,
        skip_cart: true,
      });
    case 'deleteAccount':
      if (!holds(temp, 'reasonId')) return null;
      return OtpActions.otpDeleteAccountRequest({ data: { channel: 'chat' } }, temp);
    case 'stampExchange':
      return holds(temp, 'stamp') ? OtpActions.otpStampExchangeRequest(temp, temp) : null;
    case null:
      return generateData && OtpActions.otpGenerateRequest({ ...generateData, is_resend: 1 });
  }
}

/** How analytics name a flow: how its code is sent, and which page requested the code. */
const tracked: Partial<Record<OtpPurpose, [type: string, channel: string, source: string]>> = {
  validatePhone: ['Phone', 'Chat', 'validate-phone'],
  changePhone: ['Email', 'Email', 'change-phone'],
  changeEmail: ['Phone', 'Chat', 'change-email'],
};

const isRedeeming = (purpose: OtpPurpose | null) =>
  purpose === 'redeemVoucher' || purpose === 'redeemVoucherOnline';

export function trackCode(step: 'verify' | 'resend', running: Otp, sentTo = '') {
  const purpose = purposeOf(running);
  const isResend = step === 'resend';
  if (!isResend && purpose === 'stampExchange') trackMixpanel(eventType.DS_VERIFY_OTP_EXCHANGE);
  if (isRedeeming(purpose))
    return trackMixpanel(
      isResend ? eventType.KIRIM_ULANG_OTP_REDEEM_POINT : eventType.VERIFIKASI_OTP_REDEEM_POINT,
    );
  const [type = '', channel = '', source = ''] = (purpose && tracked[purpose]) ?? [];
  trackMixpanel(isResend ? eventType.KIRIM_ULANG_VERIFIKASI : eventType.VERIFIKASI, {
    Channel: channel,
    Type: type,
    'Page Source': source,
    Value: sentTo,
  });
}

export function trackRefusal(running: Otp, reason: string) {
  trackMixpanel(eventType.GAGAL_VERIFIKASI_OTP_REDEEM_POINT, { Reason: reason });
  if (purposeOf(running) === 'stampExchange')
    trackMixpanel(eventType.DS_FAILED_EXCHANGE, { Reason: reason });
}
