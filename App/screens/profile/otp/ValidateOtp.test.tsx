import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { InFront } from '@/kit/page/useInFront';
import { showToast } from '@/kit/toast/toasts';
import type { ScreenProps } from '@/navigation/params';
import AuthActions from '@/store/auth';
import OtpActions from '@/store/otp';
import { storeReducer } from '@/store/records';
import RegisterActions from '@/store/register';
import type { Callback } from '@/store/storeRecord';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import type { OtpFlowData, OtpPurpose } from '@/types/otp';
import ValidateOtp from './ValidateOtp';

jest.useFakeTimers();
jest.mock('@/kit/toast/toasts', () => ({
  ...jest.requireActual('@/kit/toast/toasts'),
  showToast: jest.fn(),
}));
jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

const member = {
  customer_id: 1001,
  phone: '0812000',
  email: 'akun@example.test',
  member_detail: { member_phone: '0813000', member_email: 'member@example.test' },
} as UserProfile;

const settle = () => act(() => jest.advanceTimersByTime(600));

/** Opens the screen over others, in the middle of a flow. */
function open(
  prepare: (dispatch: ReturnType<typeof legacy_createStore>['dispatch']) => void,
  params: ScreenProps<'ValidateOtp'>['route']['params'] = undefined,
) {
  const store = legacy_createStore(storeReducer);
  const dispatchedTypes: string[] = [];
  let lastCallback: Callback | undefined;
  const { dispatch } = store;
  store.dispatch = (action) => {
    const { type, callback } = action as unknown as { type: string; callback?: Callback };
    dispatchedTypes.push(type);
    lastCallback = callback ?? lastCallback;
    return dispatch(action);
  };
  store.dispatch(UserActions.userSuccess(member));
  prepare(store.dispatch);
  const moves: string[] = [];
  const move = (kind: string) => (name: unknown) => moves.push(`${kind} ${name}`);
  const routes = ['Homepage', 'PointPage', 'UpdatePhone', 'ValidateOtp'].map((name) => ({ name }));
  const navigation = {
    getState: () => ({ routes }),
    navigate: move('navigate'),
    replace: move('replace'),
    pop: move('pop'),
    goBack: () => moves.push('back'),
  };
  const props = { navigation, route: { params } } as unknown as ScreenProps<'ValidateOtp'>;
  const page = (isInFront: boolean) => (
    <Provider store={store}>
      <InFront value={isInFront}>
        <ValidateOtp {...props} />
      </InFront>
    </Provider>
  );
  const { rerender, unmount } = render(page(true));
  const bringToFront = (isInFront: boolean) => rerender(page(isInFront));
  const send = (action: Parameters<typeof store.dispatch>[0]) => act(() => store.dispatch(action));
  const answer = (failure: string | null) => act(() => lastCallback?.(failure, null));
  const typeCode = (failure: string | null) => {
    fireEvent.changeText(screen.getByLabelText('Kode OTP'), '123456');
    answer(failure);
    settle();
  };
  return { store, send, answer, typeCode, moves, dispatchedTypes, bringToFront, unmount };
}

const voucher = { voucherCode: 'V50', nominal: 50_000 };
const stamps = {
  business_unit: 'NWK',
  stamp: { stamp_amount: 5, stamp_id: 1 },
  cart: { sku: '10002301' },
} as unknown as OtpFlowData;

test.each<[OtpPurpose, OtpFlowData | null, string, string, string, string]>([
  ['validatePhone', null, '0813000', 'diverifikasi', 'Kembali', 'replace TabViewProfile'],
  ['changePhone', '0814', 'member@example.test', 'HP', 'Kembali', 'replace TabViewProfile'],
  ['changeEmail', 'b@b.test', '0813000', 'email', 'Kembali', 'replace TabViewProfile'],
  ['redeemVoucher', voucher, '0813000', 'voucher', 'Kembali', 'navigate PointPage'],
  [
    'redeemVoucherOnline',
    { point_redeem: 10, skip_cart: true },
    '0813000',
    'voucher',
    'Lihat Voucher Saya',
    'replace TabViewOnlineVoucher',
  ],
  ['deleteAccount', { reasonId: 1 }, '0813000', 'ditutup', 'Kembali', 'navigate Homepage'],
  ['stampExchange', stamps, '0813000', 'Stamp', 'Lihat Keranjang', 'replace CartPage'],
  ['stampExchange', stamps, '0813000', 'Stamp', 'Kembali', 'back'],
])(
  '%s: the page offers to send the code again, and a right one shows its result and next page',
  (purpose, temp, to, word, button, move) => {
    const { send, typeCode, moves } = open((dispatch) =>
      dispatch(OtpActions.otpSendSuccess(purpose, temp)),
    );
    screen.getByText(to);
    screen.getByRole('button', { name: 'Kirim Ulang' });
    typeCode(null);
    // Signing out empties the record; the message stays.
    if (purpose === 'deleteAccount') send(AuthActions.authLogoutSuccess());
    // A later request may fail. Its error has nothing to do with the code.
    send(UserActions.userMemberFailure('Terjadi kesalahan koneksi'));
    screen.getByText(new RegExp(`(berhasil|Berhasil).*${word}|${word}.*berhasil`));
    expect(screen.queryByText(/kesalahan/)).toBeNull();
    fireEvent.press(screen.getByText(button));
    expect(moves).toEqual([move]);
  },
);

test.each([
  ['takes a payment at the till', OtpActions.otpInit()],
  [
    'has requested the code that closes the account',
    OtpActions.otpSendSuccess('deleteAccount', { reasonId: 1 }),
  ],
])('a code changes the e-mail address, though meanwhile another page %s', (_, other) => {
  const { send, typeCode, dispatchedTypes, store } = open((dispatch) =>
    dispatch(OtpActions.otpSendSuccess('changeEmail', 'b@b.test')),
  );
  send(other);
  typeCode(null);
  expect(dispatchedTypes).toContain('OTP_VERIFY_CHANGE_EMAIL_REQUEST');
  expect(store.getState().otp).toMatchObject({ dataChoices: 'changeEmail', dataTemp: 'b@b.test' });
});

test.each<[string, Parameters<typeof open>[0], OtpPurpose | undefined]>([
  ['verification has ended', () => {}, 'validatePhone'],
  // Its page has no purpose, and a code without a flow would pay at the till.
  ['sign-up has ended', () => {}, undefined],
  [
    'verification was replaced',
    (dispatch) => dispatch(OtpActions.otpSendSuccess('deleteAccount', { reasonId: 1 })),
    'validatePhone',
  ],
])('a page whose %s before it opened asks for a new code', (_, prepare, purpose) => {
  open(prepare, { purpose });
  screen.getByText(/minta kode baru/);
  expect(screen.queryByLabelText('Kode OTP')).toBeNull();
});

const newAccount = { action: 'register', phone: '081300001111', email: 'putu@example.test' };
const smsToNewAccount = {
  ...newAccount,
  channel: 'message',
  is_resend: 0,
  customer_id: '0',
} as const;

/** A new account, whose phone gets a code. */
const signUp: Parameters<typeof open>[0] = (dispatch) => {
  const query = { action: newAccount.action, verification_input: newAccount.phone };
  dispatch(OtpActions.otpChoicesRequest(query, newAccount));
  dispatch(OtpActions.otpChoicesSuccess({ types: ['message'] }));
  dispatch(OtpActions.otpGenerateSuccess(smsToNewAccount));
};

test('after a wrong code, the right one can be typed at once', () => {
  const { typeCode } = open(signUp);
  typeCode('Kode OTP salah');
  const field = screen.getByLabelText('Kode OTP');
  // A quick second digit comes before the phone has removed the wrong code.
  for (const text of ['1234566', '12345665']) fireEvent.changeText(field, text);
  expect(field).toHaveProp('value', '65');
});

test('asking for another code clears the wrong one and its error; only a sent one starts a new wait', () => {
  const { send, typeCode, answer } = open(signUp);
  typeCode('Kode OTP salah');
  send(OtpActions.otpPayWithPointFailure('Kode OTP salah'));
  screen.getByText(/Kode OTP salah/);
  act(() => jest.advanceTimersByTime(90_000));
  const resendButton = () => screen.getByRole('button', { name: 'Kirim Ulang' });
  fireEvent.press(resendButton());
  expect(screen.getByLabelText('Kode OTP')).toHaveProp('value', '');
  expect(screen.queryByText(/Kode OTP salah/)).toBeNull();

  send(OtpActions.otpGenerateFailure('Terjadi kesalahan koneksi'));
  answer('Terjadi kesalahan koneksi');
  expect(resendButton()).toBeEnabled();
  fireEvent.press(resendButton());
  expect(resendButton()).toBeDisabled();
  send(OtpActions.otpGenerateSuccess({ ...smsToNewAccount, is_resend: 1 }));
  answer(null);
  expect(resendButton()).toBeDisabled();
});

test('a sign-in that failed after a right code can be retried, and then closes the code’s pages', () => {
  const { send, typeCode, moves, dispatchedTypes, store, bringToFront, unmount } = open(signUp);
  screen.getByText('081300001111');
  typeCode(null);
  send({ type: 'REGISTER_FAILURE', err: 'Terjadi kesalahan koneksi' });
  settle();
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  expect(dispatchedTypes.at(-1)).toBe('REGISTER_REQUEST');
  // The shopper reads the help meanwhile, and comes back.
  bringToFront(false);
  const customer = { customer_id: 1, email: '', first_name: '' };
  send(AuthActions.authSuccess({ ...customer, is_paid_member: false, is_customer_new: true }));
  expect(moves).toEqual([]);
  bringToFront(true);
  // Past the page that asked for the phone number.
  expect(moves).toEqual(['pop 2']);
  unmount();
  expect(store.getState().otp.dataTemp).toBeNull();
});

test('a right code says nothing to a shopper who has left the sign-up', () => {
  const { answer, unmount } = open(signUp);
  fireEvent.changeText(screen.getByLabelText('Kode OTP'), '123456');
  unmount();
  answer(null);
  expect(showToast).not.toHaveBeenCalled();
});

test('a new account that is not signed in at once leads to the sign-in', () => {
  const { send, typeCode, moves } = open(signUp);
  typeCode(null);
  send(RegisterActions.registerRequest({}));
  send(RegisterActions.registerSuccess('Cek email Anda'));
  settle();
  screen.getByText('Cek email Anda');
  fireEvent.press(screen.getByRole('button', { name: 'Masuk' }));
  expect(moves).toEqual(['pop 2']);
});
