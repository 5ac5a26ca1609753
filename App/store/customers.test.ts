import type { SignedInCustomer } from '@/types/account';
import type { CustomerAddress } from '@/types/address';
import type { InboxPage, UserProfile } from '@/types/customer';
import type { PointHistoryPage } from '@/types/membership';
import { row } from '../../scripts/test/records';
import * as address from './address';
import * as auth from './auth';
import * as creditCard from './creditCard';
import * as registration from './external/memberRegistration';
import * as points from './external/pointHistory';
import * as loginMember from './loginMember';
import * as membership from './membership';
import * as otp from './otp';
import { storeReducer } from './records';
import * as register from './register';
import * as user from './user';

const rina = { customer_id: 1001 } as SignedInCustomer;
const profile = { customer_id: 1001 } as UserProfile;
const home = { address_id: 1 } as CustomerAddress;
const inbox: InboxPage = { rows: [], page: 1, is_last_page: false };
const page: PointHistoryPage = { rows: [], count: 30, is_last_page: false, current_page: 2 };
const contact = { action: 'register', password: 'rahasia123' };
const savedCard = { cc_number: '48111111-1114', cc_name: '', cc_brand: 'VISA', customer_id: 1001 };

test.each([
  row(
    'a failed sign-out ends the sign-in all the same, without an error to show',
    auth,
    { fetching: true, user: rina },
    auth.default.authLogoutFailure('Terjadi kesalahan koneksi'),
    { fetching: false, user: null },
  ),
  row(
    'a failed update leaves the profile request running',
    user,
    { fetching: true, fetchingUpdate: true, successUpdate: true },
    user.default.userFailure('Gagal'),
    { fetchingUpdate: false, errUpdate: 'Gagal', successUpdate: false },
  ),
  row(
    'a failed profile request ends with its text',
    user,
    { fetching: true, user: profile },
    user.default.userRequestFailure('Terjadi kesalahan koneksi'),
    { fetching: false, err: 'Terjadi kesalahan koneksi' },
  ),
  row(
    'the hearts follow a change without loading all wishes again',
    user,
    { wishlist: { skus: ['S1', 'S2'] }, fetchingWishlist: true },
    user.default.userToggleWishlistSuccess({ method: 'delete', sku: 'S1' }),
    { wishlist: { skus: ['S2'] }, fetchingWishlist: false, successWishlist: true },
  ),
  row(
    'a further page of messages leaves the first one alone',
    user,
    { notification: inbox, notificationPage: 1, fetchingNotification: true },
    user.default.userNotificationPaginationSuccess({ page: 2, is_last_page: true }),
    { notificationPage: 2, notificationLastPage: true, fetchingNotification: false },
  ),
  row(
    'a further page of points leaves the first one alone',
    points,
    { pointHistoryList: [], success: true, fetching: true },
    points.default.pointHistoryPaginationListSuccess(page),
    { fetching: false, pointHistoryCount: 30, currentPage: 2 },
  ),
  row(
    'a refused address leaves the form open, and the list as it is',
    address,
    { data: [home], fetching: true },
    address.default.addressCreateFailure('Gagal'),
    { fetching: false, err: 'Gagal' },
  ),
  row(
    'a loaded list of addresses does not count as a saved address',
    address,
    { fetching: true },
    address.default.addressSuccess([home]),
    { fetching: false, data: [home] },
  ),
  row(
    'a connected card is not offered again',
    membership,
    { fetching: true, memberStatus: { check_result: { card_id: 'NDR0001002', status: 1 } } },
    membership.default.membershipConnectSuccess(),
    { fetching: false, successConnect: true, memberStatus: null },
  ),
  row(
    'a reset after the registration clears the next route and keeps the new cards',
    register,
    { orvSuccess: { groups: {} }, navigation: 'MemberUpgrade' },
    register.default.registerReset(),
    { navigation: null },
  ),
  row(
    'a reset keeps the reason why a card was refused',
    loginMember,
    { err: true, messages: 'Passkey salah' },
    loginMember.default.loginMemberReset(),
    { err: null },
  ),
  row(
    'the form for a card starts without the error of the last one',
    creditCard,
    { savedData: [savedCard], midtransErr: 'Gagal', success: true },
    creditCard.default.creditCardReset(),
    { midtransErr: null, success: false },
  ),
  row(
    'a code flow goes on after its flags are cleared',
    otp,
    { successVoucher: true, err: 'Gagal', dataChoices: 'redeemVoucher', dataTemp: contact },
    otp.default.otpResetStatus(),
    { successVoucher: false, err: null },
  ),
  row(
    'the end of a code flow deletes the password',
    otp,
    { dataChoices: { types: ['message'] }, dataTemp: contact },
    otp.default.otpResetChoices(),
    { dataChoices: null, dataTemp: null },
  ),
  row(
    'a code for another voucher keeps nothing of the last one',
    otp,
    { dataChoices: 'redeemVoucher', dataTemp: { voucherCode: 'V50', nominal: 50_000 } },
    otp.default.otpSendSuccess('redeemVoucher', { voucherCode: 'V25' }),
    { dataTemp: { voucherCode: 'V25' }, successVoucher: true },
  ),
  row(
    'another flow keeps nothing of the last one',
    otp,
    { dataChoices: 'redeemVoucher', dataTemp: { voucherCode: 'V50', nominal: 50_000 } },
    otp.default.otpSendSuccess('deleteAccount', { reasonId: 1 }),
    {
      dataChoices: 'deleteAccount',
      dataTemp: { reasonId: 1 },
      successGenerateOtpDeleteAccount: true,
    },
  ),
])('%s', (_title, check) => check());

test.each([auth.default.authLogoutSuccess(), auth.default.authLogoutFailure('Gagal')])(
  'the next customer finds nothing of the last one: $type',
  (signOutAction) => {
    const initialState = storeReducer(undefined, { type: '' });
    const usedState = {
      ...initialState,
      auth: { ...initialState.auth, user: rina },
      user: { ...initialState.user, user: profile, notification: inbox },
      address: { ...initialState.address, data: [home], addressCreateSuccess: true },
      membership: { ...initialState.membership, fetchingMembershipStatus: false },
      pointHistory: { ...initialState.pointHistory, pointHistoryList: [] },
      creditCard: { ...initialState.creditCard, savedData: [savedCard] },
      otp: { ...initialState.otp, dataTemp: contact },
      register: { ...initialState.register, orvSuccess: { groups: {} } },
      loginMember: { ...initialState.loginMember, messages: 'Passkey salah' },
      digistamp: { ...initialState.digistamp, dataExchangeVoucherToStamp: {} },
      memberRegistration: { ...initialState.memberRegistration, otp: '123456' },
    };
    const { auth: signIn, ...otherRecords } = storeReducer(usedState, signOutAction);
    expect(signIn.user).toBeFalsy();
    expect(otherRecords).toEqual({ ...initialState, auth: undefined });
  },
);

test.each([
  ['29', '2', '2024', true],
  ['29', '02', '2023', false],
  ['29', '2', '1900', false],
  ['31', '4', '2000', false],
  ['0', '5', '2000', false],
  ['31', '12', '1899', false],
  ['1', '13', '2000', false],
  ['1', '', '2000', false],
])('the birth date %s-%s-%s is real: %s', (date, month, year, isReal) => {
  const record = { ...registration.INITIAL_STATE, date, month, year };
  const checkedRecord = registration.reducer(record, registration.default.memberRegDate());
  expect(checkedRecord.isValidatedDate).toBe(isReal);
});
