import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import DeleteAccountPage from './DeleteAccountPage';

const { backend, store, signIn } = createCustomerStore();

async function chooseReason() {
  await signIn('budi@example.test');
  const page = renderScreen(store, DeleteAccountPage);
  const press = async (name: string | RegExp) =>
    fireEvent.press(await screen.findByRole('button', { name }));
  await press(/Pilih di sini/);
  fireEvent.press(await screen.findByText('Alasan lain'));
  await press('Pilih Alasan');
  return { ...page, closeAccount: () => press('Tutup Akun') };
}

test('no code is sent to a shopper who has left while the account was checked', async () => {
  const { unmount, closeAccount } = await chooseReason();
  await backend.rule({ path: '/api/domvela/customer/inactive/transaction', times: 1, delayMs: 50 });
  await closeAccount();
  unmount();
  await new Promise((resolve) => setTimeout(resolve, 300));
  const paths = (await backend.requests()).map(({ path }) => path);
  expect(paths.at(-1)).toMatch(/inactive\/transaction$/);
});

test('whoever opens another page while the code is sent finds its page on the way back', async () => {
  const { navigation, closeAccount } = await chooseReason();
  navigation.isFocused = jest.fn(() => false).mockReturnValueOnce(true);
  await closeAccount();
  await waitFor(() => expect(navigation.addListener).toHaveBeenCalled());
  expect(navigation.navigate).not.toHaveBeenCalled();
  navigation.addListener.mock.lastCall?.[1]();
  expect(navigation.navigate).toHaveBeenCalledWith('ValidateOtp', { purpose: 'deleteAccount' });
});
