import type { Action } from 'redux';
import { eventType, trackMixpanel } from '@/shop/analytics';
import OtpActions, { type OtpFlow } from '@/store/otp';
import { hasField } from '@/store/otpFlows';
import type { Callback } from '@/store/storeRecord';
import type { OtpPurpose } from '@/types/otp';

/**
 * What the customer confirms with the current code; null for a payment at the till and for a code
 * on a chosen channel.
 */
export const purposeOf = ({ dataChoices }: OtpFlow): OtpPurpose | null =>
  typeof dataChoices === 'string' ? dataChoices : null;

const textIn = ({ dataTemp }: OtpFlow) => (typeof dataTemp === 'string' ? dataTemp : '');

/** The action that verifies the typed code of a flow; null where the flow's data are missing. */
export function verifyCodeAction(flow: OtpFlow, otp: string, onEnd?: Callback): Action | null {
  const { dataTemp: flowData } = flow;
  switch (purposeOf(flow)) {
    case 'validatePhone':
      return OtpActions.otpVerifyValidatePhoneRequest({ otp }, onEnd);
    case 'changePhone':
      return OtpActions.otpVerifyChangePhoneRequest({ new_phone: textIn(flow), otp }, onEnd);
    case 'changeEmail':
      return OtpActions.otpVerifyChangeEmailRequest({ new_email: textIn(flow), otp }, onEnd);
    case 'redeemVoucher':
      if (!hasField(flowData, 'voucherCode')) return null;
      return OtpActions.otpVerifyVoucherRequest({ voucher_code: flowData.voucherCode, otp }, onEnd);
    case 'redeemVoucherOnline':
      if (!hasField(flowData, 'point_redeem')) return null;
      return OtpActions.otpVerifyVoucherRedeemOnlineRequest(
        {
          point_redeem: flowData.point_redeem,
          otp,
          skip_cart: true,
        },
        onEnd,
      );
    case 'deleteAccount':
      if (!hasField(flowData, 'reasonId')) return null;
      return OtpActions.otpVerifyDeleteAccountRequest(
        { data: { reasonId: flowData.reasonId, otp } },
        onEnd,
      );
    case 'stampExchange':
      if (!hasField(flowData, 'stamp')) return null;
      return OtpActions.otpVerifyStampExchangeRequest(
        { ...flowData, stamp: { ...flowData.stamp, otp } },
        onEnd,
      );
    case null:
      return OtpActions.otpPayWithPointRequest({ otp }, onEnd);
  }
}

/** The action that requests another code for a flow; null where none can be sent. */
export function resendCodeAction(flow: OtpFlow, onEnd?: Callback): Action | null {
  const { dataTemp: flowData, generateData } = flow;
  switch (purposeOf(flow)) {
    case 'validatePhone':
      return OtpActions.otpValidatePhoneRequest(onEnd);
    case 'changePhone':
      return OtpActions.otpChangePhoneRequest({ new_phone: textIn(flow) }, onEnd);
    case 'changeEmail':
      return OtpActions.otpChangeEmailRequest({ new_email: textIn(flow) }, onEnd);
    case 'redeemVoucher':
      if (!hasField(flowData, 'voucherCode')) return null;
      return OtpActions.otpVoucherRequest({ voucherCode: flowData.voucherCode }, onEnd);
    case 'redeemVoucherOnline':
      if (!hasField(flowData, 'point_redeem')) return null;
      return OtpActions.otpVoucherRedeemOnlineRequest(
        {
          point_redeem: flowData.point_redeem,
          skip_cart: true,
        },
        onEnd,
      );
    case 'deleteAccount':
      if (!hasField(flowData, 'reasonId')) return null;
      return OtpActions.otpDeleteAccountRequest({ data: { channel: 'chat' } }, flowData, onEnd);
    case 'stampExchange':
      return hasField(flowData, 'stamp')
        ? OtpActions.otpStampExchangeRequest(flowData, flowData, onEnd)
        : null;
    case null:
      return (
        generateData && OtpActions.otpGenerateRequest({ ...generateData, is_resend: 1 }, onEnd)
      );
  }
}

/** How analytics name a flow: how its code is sent, and which page requested the code. */
const flowNames: Partial<Record<OtpPurpose, [type: string, channel: string, source: string]>> = {
  validatePhone: ['Phone', 'Chat', 'validate-phone'],
  changePhone: ['Email', 'Email', 'change-phone'],
  changeEmail: ['Phone', 'Chat', 'change-email'],
};

const isRedeeming = (purpose: OtpPurpose | null) =>
  purpose === 'redeemVoucher' || purpose === 'redeemVoucherOnline';

export function trackCode(step: 'verify' | 'resend', flow: OtpFlow) {
  const purpose = purposeOf(flow);
  const isResend = step === 'resend';
  if (!isResend && purpose === 'stampExchange') trackMixpanel(eventType.DS_VERIFY_OTP_EXCHANGE);
  if (isRedeeming(purpose))
    return trackMixpanel(
      isResend ? eventType.KIRIM_ULANG_OTP_REDEEM_POINT : eventType.VERIFIKASI_OTP_REDEEM_POINT,
    );
  const [type = '', channel = '', source = ''] = (purpose && flowNames[purpose]) ?? [];
  trackMixpanel(isResend ? eventType.KIRIM_ULANG_VERIFIKASI : eventType.VERIFIKASI, {
    Channel: channel,
    Type: type,
    'Page Source': source,
    Value: flow.sentTo,
  });
}

export function trackFailedCode(flow: OtpFlow, reason: string) {
  trackMixpanel(eventType.GAGAL_VERIFIKASI_OTP_REDEEM_POINT, { Reason: reason });
  if (purposeOf(flow) === 'stampExchange')
    trackMixpanel(eventType.DS_FAILED_EXCHANGE, { Reason: reason });
}
