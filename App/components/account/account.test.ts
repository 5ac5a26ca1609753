import type { UnknownAction } from 'redux';
import AuthActions from '@/store/auth';
import { missingRequests } from '@/store/missingRequests';
import OtpActions from '@/store/otp';
import { combined } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import type { UserProfile } from '@/types/customer';
import { countVouchers } from './countVouchers';
import { resending } from './otp/flows';

test('the wallet counts store vouchers until a week after their day, and every online one', () => {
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
  const online = { voucher_list: [{}, {}] } as never;
  expect(countVouchers({ voucher: { arrvoucher, totamount: 0 }, onlineVoucher: online })).toBe(5);
  expect(countVouchers({ voucher: [], onlineVoucher: null })).toBe(0);
  expect(countVouchers({ voucher: [], onlineVoucher: [] as never })).toBe(0);
});

test('what a failed request has left out is asked for again, and nothing else', () => {
  const member = { customer_id: 1, is_paid_member: true } as SignedInCustomer & UserProfile;
  const start = combined(undefined, { type: 'start' });
  const asked = (...actions: UnknownAction[]) =>
    missingRequests(actions.reduce(combined, start)).map(({ type }) => type);
  const signedIn = AuthActions.authSuccess(member);
  const answers = [
    UserActions.userSuccess(member),
    UserActions.userVoucherSuccess({ arrvoucher: [], totamount: 0 }),
    UserActions.userOnlineVoucherSuccess({ voucher_list: [] }),
    UserActions.userGetWishlistSuccess({ items: [] }),
  ];
  expect(asked(...answers)).toEqual([]);
  expect(asked(signedIn, ...answers)).toEqual(['USER_MEMBER_REQUEST']);
  expect(asked(signedIn, ...answers, UserActions.userMemberRequest())).toEqual([]);
  expect(asked(signedIn)).toHaveLength(5);
  const failed = UserActions.userVoucherFailure('Terjadi kesalahan koneksi');
  expect(asked(signedIn, ...answers, failed)).toContain('USER_VOUCHER_REQUEST');
});

test('an answer that comes after its screen was left confirms no later code', () => {
  const { otp } = [
    OtpActions.otpResetStatus(),
    OtpActions.otpVerifySuccess(null),
    OtpActions.otpSendSuccess('deleteAccount', { reasonId: 1 }),
  ].reduce(combined, combined(undefined, { type: 'start' }));
  expect(otp).toMatchObject({ dataChoices: 'deleteAccount', successValidate: false });
});

test('a code by a chosen channel is sent again the same way', () => {
  const sent = {
    action: 'register',
    channel: 'chat' as const,
    is_resend: 0,
    customer_id: '0',
    phone: '081300001111',
  };
  const { otp } = combined(undefined, OtpActions.otpGenerateSuccess(sent));
  expect(resending({ ...otp, dataChoices: { types: ['chat'] } })).toEqual(
    OtpActions.otpGenerateRequest({ ...sent, is_resend: 1 }),
  );
  expect(resending({ ...otp, generateData: null })).toBeNull();
});
