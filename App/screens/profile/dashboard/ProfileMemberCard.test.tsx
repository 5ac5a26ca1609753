import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { QrCodeProps } from '@/kit/qr/useQrCode';
import { storeReducer } from '@/store/records';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import { tap } from '../../../../scripts/test/tap';
import ProfileMemberCard from './ProfileMemberCard';

jest.mock('@/kit/qr/QrCode', () => {
  const { Text } = jest.requireActual('react-native');
  return { __esModule: true, default: ({ value }: QrCodeProps) => <Text>QR: {value}</Text> };
});

test('a member sees which contact is verified, and the QR code that tills accept', async () => {
  jest.useFakeTimers();
  const store = legacy_createStore(storeReducer);
  const member_detail = { is_phone_verified: 1, is_email_verified: 0, id_card: 'NDR0001004' };
  const member = { phone: '081200000004', email: 'agus@example.test', member_detail };
  store.dispatch(UserActions.userSuccess(member as UserProfile));
  const points = { point: 0, point_amount: 0 };
  const card = { tier_description: 'Member', encryptedCard: 'code-of-today' };
  store.dispatch(UserActions.userMemberSuccess({ ...points, ...card }));
  render(
    <Provider store={store}>
      <ProfileMemberCard isMember onExplained={() => {}} />
    </Provider>,
  );
  const badges = screen.getAllByLabelText(/verifikasi/i).map((badge) => badge.props['aria-label']);
  expect(badges).toEqual(['Terverifikasi', 'Belum verifikasi']);
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  fireEvent.press(screen.getByRole('button', { name: 'Kartu member, tampilkan kode QR' }));
  await pass(200);
  // The second half of a double tap.
  tap(screen.getByText('QR: code-of-today'));
  await pass(500);
  screen.getByText('QR: code-of-today');

  // The signal at the till may be too weak for the next code.
  act(() => store.dispatch(UserActions.userMemberRequest()));
  screen.getByText('QR: code-of-today');
  jest.useRealTimers();
});
