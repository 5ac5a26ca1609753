import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pause } from '@/basics/clock';
import { keepTutorialSeen } from '@/components/coachMarks/tutorials';
import { onNotificationOpened } from '@/navigation/notifications/PushNotifications';
import type { ScreenProps } from '@/navigation/params';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import MembershipPage from '../../membership/MembershipPage';
import ProfileDashboard from './ProfileDashboard';

const { backend, store, signIn } = createCustomerStore();

const Profile = ({ navigation }: ScreenProps<'Profile'>) => (
  <NavigationContainer>
    <ProfileDashboard navigation={navigation} />
  </NavigationContainer>
);

beforeEach(() => keepTutorialSeen('profile'));

const invitation = { name: 'Keuntungan Menjadi Member', busy: false };

test('a phone number brings the invitation to become a member, which stays during a look at a card', async () => {
  await signIn('sari@example.test');
  const { getByRole } = renderScreen(store, Profile);
  await screen.findByText('Nomor Ponsel Anda Belum Terdaftar');
  expect(screen.queryByRole('button', invitation)).toBeNull();
  const phone = { phone: '081200000003', is_phone_valid: true };
  await backend.patch({ customers: { 1003: { profile: phone } } });
  await act(() => onNotificationOpened({ data: { page_type: 'profile' } }));
  await waitFor(() =>
    expect(screen.queryAllByText('Nomor Ponsel Anda Belum Terdaftar').length).toBe(0),
  );
  await screen.findByRole('button', invitation);
  renderScreen(store, MembershipPage, { route: 'ZBT' }).unmount();
  getByRole('button', invitation);
});

test('points that were earned at a till show once the member has put the code away', async () => {
  await signIn('rina@example.test');
  renderScreen(store, Profile);
  const code = { name: 'Kode QR, tampilkan kartu member' };
  fireEvent.press(await screen.findByRole('button', { name: /tampilkan kode QR$/ }));
  await screen.findByRole('button', code);
  const points = [{ receive_no: 'TRX10', createdate: '6 Maret 2026', jml_point: 12 }];
  await backend.patch({ customers: { 1001: { points } } });
  fireEvent.press(screen.getByRole('button', code));
  await screen.findByText(/^12 Point/);
});

test('the back key closes the question about a card, and doesn’t connect it', async () => {
  await signIn('budi@example.test');
  renderScreen(store, Profile);
  fireEvent(await screen.findByRole('button', { name: 'Connect' }), 'requestClose');
  expect(store.getState().membership.fetching).toBe(false);
  await act(() => pause(500));
  expect(screen.queryByText('Connect')).toBeNull();
});

test('a card that can’t be connected says why', async () => {
  await signIn('budi@example.test');
  const message = 'Nomor member tidak ditemukan';
  await backend.rule({ path: '/api/domvela/membership/connect', body: { error: true, message } });
  renderScreen(store, Profile);
  fireEvent.press(await screen.findByRole('button', { name: 'Connect' }));
  await screen.findByText(message);
});
