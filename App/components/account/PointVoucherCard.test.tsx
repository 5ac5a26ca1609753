import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AuthActions from '@/store/auth';
import { storeReducer } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import PointVoucherCard from './PointVoucherCard';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

test.each([
  ['refused for lack of a token', 'Token not found', '0 Voucher', false],
  ['missing for lack of a connection', 'Terjadi kesalahan koneksi', 'Error, Coba Lagi', false],
  ['outdated for lack of a connection', 'Terjadi kesalahan koneksi', 'Error, Coba Lagi', true],
])('the next tap reloads vouchers that are %s', (_, failure, shownText, areStored) => {
  mockNavigate.mockClear();
  const store = legacy_createStore(storeReducer);
  store.dispatch(AuthActions.authSuccess({ customer_id: 1 } as SignedInCustomer));
  store.dispatch(UserActions.userOnlineVoucherSuccess({ voucher_list: [] }));
  if (areStored) store.dispatch(UserActions.userVoucherSuccess({ arrvoucher: [], totamount: 0 }));
  render(
    <Provider store={store}>
      <PointVoucherCard />
    </Provider>,
  );
  act(() => void store.dispatch(UserActions.userVoucherFailure(failure)));
  fireEvent.press(screen.getByText(shownText));
  expect(store.getState().user.fetchingVoucher).toBe(true);
  // Vouchers that the phone has stored work at the till, even offline.
  expect(mockNavigate).toHaveBeenCalledTimes(areStored ? 1 : 0);
});

test('the points page opens while the points are still loading', () => {
  const store = legacy_createStore(storeReducer);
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
  'a guest reaches the sign-in, even if a pull-to-refresh has failed with "%s"',
  (failure) => {
    const store = legacy_createStore(storeReducer);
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
