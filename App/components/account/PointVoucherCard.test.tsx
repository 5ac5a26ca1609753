import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AuthActions from '@/store/auth';
import { combined } from '@/store/records';
import UserActions from '@/store/user';
import type { SignedInCustomer } from '@/types/account';
import PointVoucherCard from './PointVoucherCard';

test('vouchers that the back end refused for want of a token are asked for by the next tap', () => {
  const store = legacy_createStore(combined);
  store.dispatch(AuthActions.authSuccess({ customer_id: 1 } as SignedInCustomer));
  store.dispatch(UserActions.userOnlineVoucherSuccess({ voucher_list: [] }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <PointVoucherCard />
      </NavigationContainer>
    </Provider>,
  );
  act(() => void store.dispatch(UserActions.userVoucherFailure('Token not found')));
  fireEvent.press(screen.getByText('0 Voucher'));
  expect(store.getState().user.fetchingVoucher).toBe(true);
});
