import { put, takeEvery } from 'redux-saga/effects';
import CartActions from '@/store/cart';
import OtpActions from '@/store/otp';
import { contactIn, signInAfterCode } from '@/store/otpFlows';
import type {
  CodePayload,
  CodePurpose,
  OtpCheck,
  OtpPurpose,
  OtpSending,
  OtpTemp,
} from '@/types/otp';
import { keepCartId } from './cart';
import { baseListen, baseListenInOrder, type Trigger, type Watcher, write } from './workers';

/** Asks for the code of one purpose; the record keeps what confirms it or sends it again. */
const send = <On extends Trigger>(
  on: On,
  purpose: OtpPurpose,
  payload: (request: ReturnType<On>) => CodePayload,
  kept: (request: ReturnType<On>) => OtpTemp | null,
) =>
  write(on, {
    ask: (api, request) => api.sendOtpFor(purpose, payload(request)),
    success: (_answer, request) => OtpActions.otpSendSuccess(purpose, kept(request)),
    failure: (text) => OtpActions.otpSendFailure(purpose, text),
  });

const confirm = <On extends Trigger>(
  on: On,
  purpose: CodePurpose,
  payload: (request: ReturnType<On>) => CodePayload,
) =>
  write(on, {
    // A product that stamps have paid for lies in the cart.
    ask: async (api, request) => keepCartId(await api.confirmOtpFor(purpose, payload(request))),
    success: (answer) => [
      OtpActions.otpVerifySuccess(answer),
      ...(answer?.minicart_id ? [CartActions.cartServer()] : []),
    ],
    failure: OtpActions.otpVerifyFailure,
  });

const sendings = [
  send(
    OtpActions.otpValidatePhoneRequest,
    'validatePhone',
    () => ({}),
    () => null,
  ),
  send(
    OtpActions.otpChangePhoneRequest,
    'changePhone',
    ({ data }) => data,
    ({ data }) => data.new_phone,
  ),
  send(
    OtpActions.otpChangeEmailRequest,
    'changeEmail',
    ({ data }) => data,
    ({ data }) => data.new_email,
  ),
  send(
    OtpActions.otpVoucherRequest,
    'redeemVoucher',
    ({ data }) => data,
    ({ data }) => data,
  ),
  send(
    OtpActions.otpVoucherRedeemOnlineRequest,
    'redeemVoucherOnline',
    ({ data }) => data,
    ({ data }) => data,
  ),
  send(
    OtpActions.otpDeleteAccountRequest,
    'deleteAccount',
    ({ data }) => data.data,
    ({ dataTemp }) => dataTemp,
  ),
  send(
    OtpActions.otpStampExchangeRequest,
    'stampExchange',
    ({ data }) => data,
    ({ data }) => data,
  ),
];

const confirmations = [
  confirm(OtpActions.otpVerifyValidatePhoneRequest, 'validatePhone', ({ data }) => data),
  confirm(OtpActions.otpVerifyChangePhoneRequest, 'changePhone', ({ data }) => data),
  confirm(OtpActions.otpVerifyChangeEmailRequest, 'changeEmail', ({ data }) => data),
  confirm(OtpActions.otpVerifyVoucherRequest, 'redeemVoucher', ({ data }) => data),
  confirm(
    OtpActions.otpVerifyVoucherRedeemOnlineRequest,
    'redeemVoucherOnline',
    ({ data }) => data,
  ),
  confirm(OtpActions.otpVerifyDeleteAccountRequest, 'deleteAccount', ({ data }) => data.data),
  confirm(OtpActions.otpVerifyStampExchangeRequest, 'stampExchange', ({ data }) => data),
];

/** The codes for a contact on a channel of choice, and the one that pays at the till. */
const contactCodes = [
  write(OtpActions.otpGenerateRequest, {
    ask: (api, { data }) =>
      data.action === 'change-email'
        ? api.sendOtpFor('changeEmail', { new_email: data.email })
        : api.sendOtp(data),
    success: (_answer, { data }) => OtpActions.otpGenerateSuccess(data),
    failure: OtpActions.otpGenerateFailure,
  }),
  write(OtpActions.otpPayWithPointRequest, {
    ask: (api, { data }, { otp }) => {
      const { action, phone, email } = contactIn(otp.dataTemp) ?? {};
      return api.confirmOtp({ ...data, action, phone, email });
    },
    success: OtpActions.otpPayWithPointSuccess,
    failure: OtpActions.otpPayWithPointFailure,
  }),
];

const accountCodes = [
  write(OtpActions.otpValidateEmailRequest, {
    ask: (api) => api.verifyEmail(),
    success: () => OtpActions.otpValidateEmailSuccess(),
    failure: OtpActions.otpValidateEmailFailure,
  }),
  write(OtpActions.otpUpdatePhoneRequest, {
    ask: (api, { data }) => api.updatePhone(data),
    success: () => OtpActions.otpUpdatePhoneSuccess(),
    failure: OtpActions.otpUpdatePhoneFailure,
  }),
  write(OtpActions.otpVerifyPhoneRequest, {
    ask: (api, { data }) => api.checkMemberPhone(data),
    success: () => OtpActions.otpVerifyPhoneSuccess(),
    failure: OtpActions.otpVerifyPhoneFailure,
  }),
  write(OtpActions.otpOrvRequest, {
    ask: (api, { data }) => api.sendOtpFor('orv', data),
    success: () => OtpActions.otpOrvSuccess(),
    failure: OtpActions.otpOrvFailure,
  }),
];

const firstSending = ({ action, email, phone, customer_id = '0' }: OtpCheck): OtpSending => ({
  action,
  channel: action === 'change-email' ? 'email' : 'message',
  email,
  is_resend: 0,
  customer_id,
  phone,
});

/** A confirmed phone number goes on to what it was asked for. */
const goOn: Watcher = function* watch({ getState }) {
  yield takeEvery(OtpActions.otpPayWithPointSuccess.type, function* work() {
    const request = signInAfterCode(getState().otp.dataTemp);
    if (request) yield put(request);
  });
};

const resets = [OtpActions.otpInit, OtpActions.otpResetChoices];

export const otpWatchers = [
  baseListen(
    OtpActions.otpChoicesRequest,
    {
      ask: (api, { data }) => api.getOtpChannels(data),
      success: OtpActions.otpChoicesSuccess,
      failure: OtpActions.otpChoicesFailure,
    },
    resets,
  ),
  baseListen(
    OtpActions.otpCheckRequest,
    {
      ask: (api, { data }) => api.checkOtp(data),
      success: (state, { data, dataTemp }) => [
        OtpActions.otpCheckSuccess(state, firstSending(data), dataTemp),
        ...(data.action === 'social-login'
          ? [
              OtpActions.otpChoicesRequest(
                { action: data.action, verification_input: data.phone },
                dataTemp,
              ),
            ]
          : []),
      ],
      failure: OtpActions.otpCheckFailure,
    },
    resets,
  ),
  baseListenInOrder([...sendings, ...confirmations, ...contactCodes, ...accountCodes]),
  goOn,
];
