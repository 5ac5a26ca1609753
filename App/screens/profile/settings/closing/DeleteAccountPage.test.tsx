import { fireEvent, screen } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import DeleteAccountPage from './DeleteAccountPage';

const { backend, store, signIn } = createCustomerStore();

test('no code is sent to a shopper who has left while the account was checked', async () => {
  await signIn('budi@example.test');
  const { unmount } = renderScreen(store, DeleteAccountPage);
  const press = async (name: string | RegExp) =>
    fireEvent.press(await screen.findByRole('button', { name }));
  await press(/Pilih di sini/);
  fireEvent.press(await screen.findByText('Alasan lain'));
  await press('Pilih Alasan');
  await backend.rule({ path: '/api/domvela/customer/inactive/transaction', times: 1, delayMs: 50 });
  await press('Tutup Akun');
  unmount();
  await new Promise((resolve) => setTimeout(resolve, 300));
  const paths = (await backend.requests()).map(({ path }) => path);
  expect(paths.at(-1)).toMatch(/inactive\/transaction$/);
});
