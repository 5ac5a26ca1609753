import type { Action } from 'redux';
import { contactOf, isSameContact } from '@/basics/contact';
import { hintIfLost } from '@/http/hintIfLost';
import { succeeded } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import AuthActions from '@/store/auth';
import OtpActions from '@/store/otp';
import { contactIn, hasField, signInAfterCode, targetOf } from '@/store/otpFlows';
import type { RootState } from '@/store/records';
import UserActions from '@/store/user';
import type { ApiResponse } from '@/types/api';
import type { UserProfile } from '@/types/customer';
import type {
  AnyOtpPurpose,
  CodePayload,
  OtpFlowData,
  OtpPurpose,
  OtpReply,
  OtpSending,
  OtpValidityQuery,
} from '@/types/otp';
import type { ApiClient } from './ApiClient';
import { confirmOnce } from './confirmOnce';
import { profileShows } from './profileShows';
import { refuseWrongCode } from './refuseWrongCode';
import { reportCode } from './reportCode';
import { baseListen, inOneFlow, listen, type Steps, serveChange } from './workers';

interface SentCode {
  reply: OtpReply;
  /** Missing where the request itself names it. */
  sentTo?: string;
}

const withTarget = (response: ApiResponse<OtpReply>, sentTo?: string): ApiResponse<SentCode> => ({
  ...response,
  data: response.data && { ...response.data, data: { reply: response.data.data ?? null, sentTo } },
});

const sendFor = async (
  api: ApiClient,
  purpose: OtpPurpose,
  payload: CodePayload,
  { user }: RootState,
) => withTarget(await api.sendOtpFor(purpose, payload), targetOf(purpose, user.user));

/** Asks for the code of one purpose. The record keeps the data to confirm it or to send another. */
const send = <Request extends Action>(
  purpose: OtpPurpose,
  payloadOf: (request: Request) => CodePayload,
  flowDataOf: (request: Request) => OtpFlowData | null,
): Steps<Request, SentCode> => ({
  ask: (api, request, state) => sendFor(api, purpose, payloadOf(request), state),
  success: ({ reply, sentTo }, request) =>
    OtpActions.otpSendSuccess(purpose, flowDataOf(request), reply, sentTo),
  failure: (text) => OtpActions.otpSendFailure(purpose, text),
});

/**
 * Shows a contact in the profile as soon as a code has changed it. A back end that is slow to notice
 * the change still answers with the old one, and the profile's page would ask which of them to keep.
 */
function showContact(user: UserProfile | null, { new_phone, new_email }: CodePayload): Action[] {
  const contact = contactOf(new_phone ?? new_email ?? '');
  if (!user || !contact) return [];
  const kind = new_phone ? 'phone' : 'email';
  const member_detail = user.member_detail && {
    ...user.member_detail,
    [`member_${kind}`]: contact,
  };
  return [UserActions.userSuccess({ ...user, [kind]: contact, member_detail })];
}

const confirm = <Request extends Action>(
  purpose: AnyOtpPurpose,
  payloadOf: (request: Request) => CodePayload,
): Steps<Request, OtpReply> => ({
  ask: async (api, request, { otp }) => {
    const { dataTemp } = otp;
    const nominal = hasField(dataTemp, 'nominal') ? dataTemp.nominal : undefined;
    const response = await confirmOnce(api, purpose, payloadOf(request), nominal);
    if (succeeded(response) && otp.dataChoices === purpose) reportCode(purpose, otp.dataTemp);
    return response;
  },
  success: (answer, request, _response, { user }) => [
    OtpActions.otpVerifySuccess(answer),
    ...showContact(user.user, payloadOf(request)),
    ...(purpose === 'deleteAccount' ? [AuthActions.authLogout()] : []),
  ],
  failure: OtpActions.otpVerifyFailure,
});

/** Most requests send, and keep, just what they were given. */
const dataOf = <Data>({ data }: { data: Data }) => data;

const sendings = [
  serveChange(
    OtpActions.otpValidatePhoneRequest,
    send(
      'validatePhone',
      () => ({}),
      () => null,
    ),
  ),
  serveChange(
    OtpActions.otpChangePhoneRequest,
    send('changePhone', dataOf, ({ data }) => data.new_phone),
  ),
  serveChange(
    OtpActions.otpChangeEmailRequest,
    send('changeEmail', dataOf, ({ data }) => data.new_email),
  ),
  serveChange(OtpActions.otpVoucherRequest, send('redeemVoucher', dataOf, dataOf)),
  serveChange(
    OtpActions.otpVoucherRedeemOnlineRequest,
    send('redeemVoucherOnline', dataOf, dataOf),
  ),
  serveChange(
    OtpActions.otpDeleteAccountRequest,
    send(
      'deleteAccount',
      ({ data }) => data.data,
      ({ dataTemp }) => dataTemp,
    ),
  ),
  serveChange(OtpActions.otpStampExchangeRequest, send('stampExchange', dataOf, dataOf)),
];

const confirmations = [
  serveChange(OtpActions.otpVerifyValidatePhoneRequest, confirm('validatePhone', dataOf)),
  serveChange(OtpActions.otpVerifyChangePhoneRequest, confirm('changePhone', dataOf)),
  serveChange(OtpActions.otpVerifyChangeEmailRequest, confirm('changeEmail', dataOf)),
  serveChange(OtpActions.otpVerifyVoucherRequest, confirm('redeemVoucher', dataOf)),
  serveChange(
    OtpActions.otpVerifyVoucherRedeemOnlineRequest,
    confirm('redeemVoucherOnline', dataOf),
  ),
  serveChange(
    OtpActions.otpVerifyDeleteAccountRequest,
    confirm('deleteAccount', ({ data }) => data.data),
  ),
  serveChange(OtpActions.otpVerifyStampExchangeRequest, confirm('stampExchange', dataOf)),
];

/** Codes on a channel that the shopper has chosen, and the code that pays at the till. */
const contactCodes = [
  serveChange(OtpActions.otpGenerateRequest, {
    ask: async (api, { data }, state) =>
      data.action === 'change-email'
        ? sendFor(api, 'changeEmail', { new_email: data.email }, state)
        : withTarget(await api.sendOtp(data)),
    success: ({ reply, sentTo }, { data }) => OtpActions.otpGenerateSuccess(data, reply, sentTo),
    failure: OtpActions.otpGenerateFailure,
  }),
  serveChange(OtpActions.otpPayWithPointRequest, {
    ask: (api, { data }, { otp }) => {
      const { action, phone, email } = contactIn(otp.dataTemp) ?? {};
      return hintIfLost('Kode mungkin sudah terpakai: jika ditolak, minta kode baru.', async () =>
        refuseWrongCode(await api.confirmOtp({ ...data, action, phone, email })),
      );
    },
    success: OtpActions.otpPayWithPointSuccess,
    failure: OtpActions.otpPayWithPointFailure,
  }),
];

const accountCodes = [
  serveChange(OtpActions.otpValidateEmailRequest, {
    ask: (api) => hintIfLost('Periksa email Anda sebelum meminta lagi.', api.verifyEmail),
    success: () => OtpActions.otpValidateEmailSuccess(),
    failure: OtpActions.otpValidateEmailFailure,
  }),
  serveChange(OtpActions.otpUpdatePhoneRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: ['phone'],
        choice: data,
        send: () => api.updatePhone(data),
        ...profileShows(api, ({ phone }) => isSameContact(data.phone, phone)),
      }),
    success: () => OtpActions.otpUpdatePhoneSuccess(),
    failure: OtpActions.otpUpdatePhoneFailure,
  }),
  serveChange(OtpActions.otpVerifyPhoneRequest, {
    ask: (api, { data }) => api.checkMemberPhone(data),
    success: () => OtpActions.otpVerifyPhoneSuccess(),
    failure: OtpActions.otpVerifyPhoneFailure,
  }),
  serveChange(OtpActions.otpOrvRequest, {
    ask: (api, { data }) => api.sendOtpFor('orv', data),
    success: () => OtpActions.otpOrvSuccess(),
    failure: OtpActions.otpOrvFailure,
  }),
];

const firstSending = ({
  action,
  email,
  phone,
  customer_id = '0',
}: OtpValidityQuery): OtpSending => ({
  action,
  channel: action === 'change-email' ? 'email' : 'message',
  email,
  is_resend: 0,
  customer_id,
  phone,
});

/** After a correct code, the sign-in or sign-up that needed it goes on. */
const goOn = listen(OtpActions.otpPayWithPointSuccess, (_, { otp }) =>
  signInAfterCode(otp.dataTemp),
);

const resets = [OtpActions.otpInit, OtpActions.otpResetChoices];

const codes = [...sendings, ...confirmations, ...contactCodes, ...accountCodes];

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
  // Each of these begins, resumes or ends a flow; a typed code doesn't.
  inOneFlow(codes, [
    ...resets,
    OtpActions.otpResumeFlow,
    OtpActions.otpChoicesRequest,
    OtpActions.otpGenerateRequest,
    OtpActions.otpValidatePhoneRequest,
    OtpActions.otpChangePhoneRequest,
    OtpActions.otpChangeEmailRequest,
    OtpActions.otpVoucherRequest,
    OtpActions.otpVoucherRedeemOnlineRequest,
    OtpActions.otpDeleteAccountRequest,
    OtpActions.otpStampExchangeRequest,
  ]),
  goOn,
];
