import type { UnknownAction } from 'redux';
import AuthActions from '@/store/auth';
import { missingRequests } from '@/store/missingRequests';
import OtpActions from '@/store/otp';
import { storeReducer } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import type { UserProfile } from '@/types/customer';
import { countVouchers } from './countVouchers';
import { resendCodeAction } from './otp/flows';

test('the wallet counts every online voucher, and store vouchers until a week after they expire', () => {
  const daysAgo = (days: number) => {
    const date = new Date(Date.now() - days * 86_400_000);
    return `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`.replace(
      /-(\d)(?!\d)/g,
      '-0$1',
    );
  };
  const voucher = (expired_date: string) => ({
    vouchercode: 'V1',
    voucher_category: 'mine',
    amount: 50_000,
    expired_date,
  });
  const arrvoucher = [daysAgo(6), daysAgo(8), '', 'segera'].map(voucher);
  const onlineVoucher = { voucher_list: [{}, {}] } as never;
  expect(countVouchers({ voucher: { arrvoucher, totamount: 0 }, onlineVoucher })).toBe(5);
  expect(countVouchers({ voucher: [], onlineVoucher: null })).toBe(0);
  expect(countVouchers({ voucher: [], onlineVoucher: [] as never })).toBe(0);
});

test('data is requested if it is missing, or if its last refetch failed', () => {
  const member = { customer_id: 1, is_paid_member: true } as SignedInCustomer & UserProfile;
  const startState = storeReducer(undefined, { type: 'start' });
  const requestsAfter = (...actions: UnknownAction[]) =>
    missingRequests(actions.reduce(storeReducer, startState)).map(({ type }) => type);
  const signInAction = AuthActions.authSuccess(member);
  const answers = [
    UserActions.userSuccess(member),
    UserActions.userVoucherSuccess({ arrvoucher: [], totamount: 0 }),
    UserActions.userOnlineVoucherSuccess({ voucher_list: [] }),
    UserActions.userGetWishlistSuccess({ items: [] }),
  ];
  expect(requestsAfter(...answers)).toEqual([]);
  expect(requestsAfter(signInAction, ...answers)).toEqual(['USER_MEMBER_REQUEST']);
  expect(requestsAfter(signInAction, ...answers, UserActions.userMemberRequest())).toEqual([]);
  expect(requestsAfter(signInAction)).toHaveLength(5);
  const voucherFailure = UserActions.userVoucherFailure('Terjadi kesalahan koneksi');
  expect(requestsAfter(signInAction, ...answers, voucherFailure)).toContain('USER_VOUCHER_REQUEST');
});

test('a late answer to a code from a closed screen does not confirm the next code', () => {
  const { otp } = [
    OtpActions.otpResetStatus(),
    OtpActions.otpVerifySuccess(null),
    OtpActions.otpSendSuccess('deleteAccount', { reasonId: 1 }),
  ].reduce(storeReducer, storeReducer(undefined, { type: 'start' }));
  expect(otp).toMatchObject({ dataChoices: 'deleteAccount', successValidate: false });
});

test('a code for a chosen channel is resent through that channel', () => {
  const codeRequest = {
    action: 'register',
    channel: 'chat' as const,
    is_resend: 0,
    customer_id: '0',
    phone: '081300001111',
  };
  const { otp } = storeReducer(undefined, OtpActions.otpGenerateSuccess(codeRequest));
  expect(resendCodeAction({ ...otp, dataChoices: { types: ['chat'] } })).toEqual(
    OtpActions.otpGenerateRequest({ ...codeRequest, is_resend: 1 }),
  );
  expect(resendCodeAction({ ...otp, generateData: null })).toBeNull();
});
