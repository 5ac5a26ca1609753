import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AuthActions from '@/store/auth';
import { combined } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import PointVoucherCard from './PointVoucherCard';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

test.each([
  ['refused for want of a token', 'Token not found', '0 Voucher', false],
  ['not there for want of a connection', 'Terjadi kesalahan koneksi', 'Error, Coba Lagi', false],
  ['old for want of a connection', 'Terjadi kesalahan koneksi', 'Error, Coba Lagi', true],
])('vouchers that are %s are asked for by the next tap', (_, failure, shown, areKept) => {
  mockNavigate.mockClear();
  const store = legacy_createStore(combined);
  store.dispatch(AuthActions.authSuccess({ customer_id: 1 } as SignedInCustomer));
  store.dispatch(UserActions.userOnlineVoucherSuccess({ voucher_list: [] }));
  if (areKept) store.dispatch(UserActions.userVoucherSuccess({ arrvoucher: [], totamount: 0 }));
  render(
    <Provider store={store}>
      <PointVoucherCard />
    </Provider>,
  );
  act(() => void store.dispatch(UserActions.userVoucherFailure(failure)));
  fireEvent.press(screen.getByText(shown));
  expect(store.getState().user.fetchingVoucher).toBe(true);
  // Those that the phone has kept can be shown at the till all the same.
  expect(mockNavigate).toHaveBeenCalledTimes(areKept ? 1 : 0);
});

test('the page of the points opens while they are still on their way', () => {
  const store = legacy_createStore(combined);
  const member = { customer_id: 1, is_paid_member: true } as SignedInCustomer;
  store.dispatch(AuthActions.authSuccess(member));
  store.dispatch(UserActions.userMemberRequest());
  render(
    <Provider store={store}>
      <PointVoucherCard />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Poin' }));
  expect(mockNavigate).toHaveBeenLastCalledWith('PointPage');
});

test.each(['Token not found', 'Terjadi kesalahan koneksi'])(
  'a guest gets to the sign-in, though a pull of the home tab ended in "%s"',
  (failure) => {
    const store = legacy_createStore(combined);
    store.dispatch(UserActions.userVoucherFailure(failure));
    render(
      <Provider store={store}>
        <PointVoucherCard />
      </Provider>,
    );
    fireEvent.press(screen.getByText('0 Voucher'));
    expect(mockNavigate).toHaveBeenLastCalledWith('Profile');
  },
);
