import { entryOf } from '@/basics/entryOf';
import type { StampExchange } from '@/types/membership';
import type {
  ClosingChoice,
  OnlineVoucherCodeRequest,
  OtpChannelQuery,
  OtpChannels,
  OtpFlowData,
  OtpPurpose,
  OtpReply,
  OtpSending,
  OtpValidity,
  OtpValidityQuery,
  VoucherCodeRequest,
} from '@/types/otp';
import type { Id } from '@/types/readers';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
} from './storeRecord';

/**
 * What begins, resumes or ends a flow sets these fields: from then on, the answers to earlier requests
 * are ignored.
 */
const idle = {
  fetchingGenerate: false,
  fetchingVoucher: false,
  fetchingStampExchange: false,
  fetchingValidate: false,
  fetchingValidateEmail: false,
  fetchingUpdatePhone: false,
  fetchingVerify: false,
  fetchingOrvValidate: false,
};

const status = {
  ...idle,
  fetchingChoices: false,
  successChoices: false,
  successGenerate: false,
  errGenerate: null as string | null,
  fetching: false,
  success: false,
  err: null as string | null,

  successGenerateOtpChangePhone: false,
  successGenerateOtpChangeEmail: false,
  successVoucher: false,
  successGenerateOtpDeleteAccount: false,
  errGenerateOtpDeleteAccount: null as string | null,
  successStampExchange: false,

  successValidate: false,
  errValidate: null as string | null,
  successValidatePayWithPoint: false,

  successGenerateVerifyEmail: false,
  successUpdatePhone: false,
  successVerify: false,
  errVerify: null as string | null,
  successOrv: false,
};

const initialState = {
  ...status,
  /** What the running flow confirms, or the channels that its code can take. */
  dataChoices: null as OtpPurpose | OtpChannels | null,
  /**
   * Data that the running flow needs again. It may hold a password, so it is deleted with the flow.
   */
  dataTemp: null as OtpFlowData | null,
  /**
   * How the last code was sent, if the shopper chose the channel; another one is sent in the same
   * way.
   */
  generateData: null as OtpSending | null,
  /** The phone number or e-mail address that the last code went to. */
  sentTo: '',
  dataOtp: null as OtpValidity | null,
  data: null as OtpReply,
};

type Otp = typeof initialState;

/** What a code confirms, where it went and how another one is sent. */
export type OtpFlow = Pick<Otp, 'dataChoices' | 'dataTemp' | 'generateData' | 'sentTo'>;

/** For each purpose, the fields that say whether its code is being sent, was sent, or why not. */
const sendingFields = {
  validatePhone: ['fetchingGenerate', 'successGenerate', 'err'],
  changePhone: ['fetchingGenerate', 'successGenerateOtpChangePhone', 'err'],
  changeEmail: ['fetchingGenerate', 'successGenerateOtpChangeEmail', 'err'],
  redeemVoucher: ['fetchingVoucher', 'successVoucher', 'err'],
  redeemVoucherOnline: ['fetchingVoucher', 'successVoucher', 'err'],
  deleteAccount: [
    'fetchingGenerate',
    'successGenerateOtpDeleteAccount',
    'errGenerateOtpDeleteAccount',
  ],
  stampExchange: ['fetchingStampExchange', 'successStampExchange', 'err'],
} as const satisfies Record<OtpPurpose, readonly [keyof Otp, keyof Otp, keyof Otp]>;

function stage(purpose: OtpPurpose, fetching: boolean, isSent: boolean, text: string | null) {
  const [fetchingField, successField, errField] = sendingFields[purpose];
  return {
    err: text,
    [fetchingField]: fetching,
    [successField]: isSent,
    [errField]: text,
  } as Partial<Otp>;
}

const fetchingStateOf = (purpose: OtpPurpose) => ({
  ...idle,
  ...stage(purpose, true, false, null),
});

/** A request for another code may contain only part of the flow's data: the rest is kept. */
function keepFlowData(
  { dataChoices, dataTemp }: Otp,
  purpose: OtpPurpose,
  newData: OtpFlowData | null,
) {
  if (dataChoices !== purpose || typeof dataTemp !== 'object' || typeof newData !== 'object')
    return newData;
  const oldData: Record<string, unknown> = { ...dataTemp };
  const isSame = Object.entries(newData ?? {}).every(
    ([field, value]) => entryOf(oldData, field) === value,
  );
  return isSame ? dataTemp : newData;
}

const onlyCallback = (callback?: Callback) => ({ callback });

const unconfirmedState = { successValidate: false, successValidatePayWithPoint: false };
const validatingState = {
  ...unconfirmedState,
  fetchingValidate: true,
  err: null,
  errValidate: null,
};

const otp = storeRecord(
  initialState,
  (define) => ({
    otpInit: define(noFields, initialState),
    /** Clears every flag and error text; the running flow goes on. */
    otpResetStatus: define(noFields, status),
    otpResetChoices: define(noFields, {
      ...idle,
      fetchingChoices: false,
      fetching: false,
      dataChoices: null,
      dataTemp: null,
      sentTo: '',
      data: null,
    }),
    /** Goes on with a flow, though another page may have begun a different one meanwhile. */
    otpResumeFlow: define(
      (flow: OtpFlow) => ({ flow }),
      (_, { flow }) => ({ ...idle, ...flow }),
    ),
    /** Prepares a flow that begins by asking for a phone number: keeps the account it is for. */
    otpSaveDataGenerate: define(
      (data: OtpFlowData, dataOtp?: OtpValidity) => ({ data, dataOtp }),
      (_, { data, dataOtp }) => ({ dataTemp: data, dataOtp: dataOtp ?? null }),
    ),

    // A code by a channel of the shopper's choice
    otpChoicesRequest: define(
      (data: OtpChannelQuery, dataTemp?: OtpFlowData) => ({ data, dataTemp }),
      (record, { dataTemp }) => ({
        ...idle,
        fetchingChoices: true,
        successChoices: false,
        err: null,
        errGenerate: null,
        // Kept, so that a failed request can be repeated.
        dataTemp: dataTemp ?? record.dataTemp,
      }),
    ),
    otpChoicesSuccess: define(withData<OtpChannels>, (_, { data }) => ({
      fetchingChoices: false,
      successChoices: true,
      dataChoices: data,
    })),
    otpChoicesFailure: define(withErr, (_, { err }) => ({ fetchingChoices: false, err })),
    otpGenerateRequest: define(withCallback<OtpSending>, {
      ...idle,
      fetchingGenerate: true,
      successGenerate: false,
      errGenerate: null,
      errValidate: null,
    }),
    otpGenerateSuccess: define(
      (
        data: OtpSending,
        answer: OtpReply = null,
        sentTo = data.channel === 'email' ? data.email : data.phone,
      ) => ({ data, answer, sentTo: sentTo ?? '' }),
      (_, { data, answer, sentTo }) => ({
        ...unconfirmedState,
        fetchingGenerate: false,
        successGenerate: true,
        sentTo,
        data: answer,
        ...(data.action === 'change-email'
          ? { dataChoices: 'changeEmail', dataTemp: data.email ?? '', generateData: null }
          : { generateData: data }),
      }),
    ),
    otpGenerateFailure: define(withErr, (_, { err }) => ({
      fetchingGenerate: false,
      errGenerate: err,
    })),
    otpCheckRequest: define(
      (data: OtpValidityQuery, dataTemp?: OtpFlowData, callback?: Callback<OtpValidity>) => ({
        data,
        dataTemp,
        callback,
      }),
      { fetching: true, success: false, err: null },
    ),
    otpCheckSuccess: define(
      (data: OtpValidity, generateData: OtpSending, dataTemp?: OtpFlowData) => ({
        data,
        generateData,
        dataTemp,
      }),
      (record, { data, generateData, dataTemp }) => ({
        fetching: false,
        success: true,
        dataOtp: data,
        generateData,
        dataTemp: dataTemp ?? record.dataTemp,
      }),
    ),
    otpCheckFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),

    // A code for one purpose
    otpValidatePhoneRequest: define(onlyCallback, fetchingStateOf('validatePhone')),
    otpChangePhoneRequest: define(
      withCallback<{ new_phone: string }>,
      fetchingStateOf('changePhone'),
    ),
    otpChangeEmailRequest: define(
      withCallback<{ new_email: string }>,
      fetchingStateOf('changeEmail'),
    ),
    otpVoucherRequest: define(withCallback<VoucherCodeRequest>, fetchingStateOf('redeemVoucher')),
    otpVoucherRedeemOnlineRequest: define(
      withCallback<OnlineVoucherCodeRequest>,
      fetchingStateOf('redeemVoucherOnline'),
    ),
    otpDeleteAccountRequest: define(
      (data: { data: { channel: 'chat' } }, dataTemp: ClosingChoice, callback?: Callback) => ({
        data,
        dataTemp,
        callback,
      }),
      fetchingStateOf('deleteAccount'),
    ),
    otpStampExchangeRequest: define(
      (data: StampExchange, dataTemp?: StampExchange, callback?: Callback) => ({
        data,
        dataTemp,
        callback,
      }),
      fetchingStateOf('stampExchange'),
    ),
    otpSendSuccess: define(
      (
        purpose: OtpPurpose,
        dataTemp: OtpFlowData | null,
        answer: OtpReply = null,
        sentTo = '',
      ) => ({
        purpose,
        dataTemp,
        answer,
        sentTo,
      }),
      (record, { purpose, dataTemp, answer, sentTo }) => ({
        ...stage(purpose, false, true, null),
        // The answer to an earlier code may have come after its screen was left.
        ...unconfirmedState,
        dataChoices: purpose,
        dataTemp: keepFlowData(record, purpose, dataTemp),
        generateData: null,
        sentTo,
        data: answer,
      }),
    ),
    otpSendFailure: define(
      (purpose: OtpPurpose, err: string) => ({ purpose, err }),
      (_, { purpose, err }) => stage(purpose, false, false, err),
    ),

    // The typed code
    otpVerifyValidatePhoneRequest: define(withCallback<{ otp: string }>, validatingState),
    otpVerifyChangePhoneRequest: define(
      withCallback<{ new_phone: string; otp: string }>,
      validatingState,
    ),
    otpVerifyChangeEmailRequest: define(
      withCallback<{ new_email: string; otp: string }>,
      validatingState,
    ),
    otpVerifyVoucherRequest: define(
      withCallback<{ voucher_code: string; otp: string }>,
      validatingState,
    ),
    otpVerifyVoucherRedeemOnlineRequest: define(
      withCallback<{ point_redeem: number; otp: string; skip_cart: true }>,
      validatingState,
    ),
    otpVerifyDeleteAccountRequest: define(
      withCallback<{ data: ClosingChoice & { otp: string } }>,
      validatingState,
    ),
    otpVerifyStampExchangeRequest: define(withCallback<StampExchange>, validatingState),
    otpVerifySuccess: define(withData<OtpReply>, (_, { data }) => ({
      fetchingValidate: false,
      successValidate: true,
      data,
    })),
    /** An error that comes after its form was closed must not show on the next one. */
    otpVerifyFailure: define(withErr, ({ fetchingValidate }, { err }) =>
      fetchingValidate ? { fetchingValidate: false, err } : {},
    ),
    /** Every other code: at the till, or after a choice of channel. */
    otpPayWithPointRequest: define(withCallback<{ otp: string }>, validatingState),
    otpPayWithPointSuccess: define(withData<OtpReply>, (_, { data }) => ({
      fetchingValidate: false,
      successValidatePayWithPoint: true,
      data,
    })),
    otpPayWithPointFailure: define(withErr, (_, { err }) => ({
      fetchingValidate: false,
      errValidate: err,
    })),

    // Phone and e-mail of the account
    otpValidateEmailRequest: define(onlyCallback, {
      fetchingValidateEmail: true,
      successGenerateVerifyEmail: false,
      err: null,
    }),
    otpValidateEmailSuccess: define(noFields, {
      fetchingValidateEmail: false,
      successGenerateVerifyEmail: true,
    }),
    otpValidateEmailFailure: define(withErr, (_, { err }) => ({
      fetchingValidateEmail: false,
      err,
    })),
    otpUpdatePhoneRequest: define(withCallback<{ customer_id: Id; phone: string }>, {
      fetchingUpdatePhone: true,
      successUpdatePhone: false,
      err: null,
    }),
    otpUpdatePhoneSuccess: define(noFields, {
      fetchingUpdatePhone: false,
      successUpdatePhone: true,
    }),
    otpUpdatePhoneFailure: define(withErr, (_, { err }) => ({ fetchingUpdatePhone: false, err })),

    // Registration with the sister brand
    otpVerifyPhoneRequest: define(withCallback<{ phone: string; company_id: string }>, {
      fetchingVerify: true,
      successVerify: false,
      errVerify: null,
    }),
    otpVerifyPhoneSuccess: define(noFields, { fetchingVerify: false, successVerify: true }),
    otpVerifyPhoneFailure: define(withErr, (_, { err }) => ({
      fetchingVerify: false,
      errVerify: err,
    })),
    otpOrvRequest: define(withCallback<{ phone: string; action: string }>, {
      fetchingOrvValidate: true,
      successOrv: false,
      success: false,
      err: null,
    }),
    otpOrvSuccess: define(noFields, {
      fetchingOrvValidate: false,
      successOrv: true,
      success: true,
    }),
    otpOrvFailure: define(withErr, (_, { err }) => ({ fetchingOrvValidate: false, err })),

    // Offered to code added by a build: the app itself uses none of these.
    otpResetDeleteAccountStatus: define(noFields, {
      successGenerateOtpDeleteAccount: false,
      errGenerateOtpDeleteAccount: null,
    }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OtpTypes } = otp;
export default otp.creators;
