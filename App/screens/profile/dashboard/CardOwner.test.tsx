import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { storeReducer } from '@/store/records';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import CardOwner from './CardOwner';

test('a member sees which contact is verified', () => {
  const store = legacy_createStore(storeReducer);
  const member_detail = { is_phone_verified: 1, is_email_verified: 0 };
  const member = { phone: '081200000004', email: 'agus@example.test', member_detail };
  store.dispatch(UserActions.userSuccess(member as UserProfile));
  render(
    <Provider store={store}>
      <CardOwner isMember />
    </Provider>,
  );
  const badges = screen.getAllByLabelText(/verifikasi/i).map((badge) => badge.props['aria-label']);
  expect(badges).toEqual(['Terverifikasi', 'Belum verifikasi']);
});
