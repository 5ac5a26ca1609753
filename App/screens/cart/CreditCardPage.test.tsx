import { fireEvent, screen } from '@testing-library/react-native';
import { featureFlags } from '@/platform/featureFlags';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import CreditCardPage from './CreditCardPage';

const { backend, store, signIn } = createCustomerStore();

test('the first card can be added, though the back end refuses to send an empty list', async () => {
  await signIn('rina@example.test');
  featureFlags.receive({ showAddEditCardButton: true });
  const body = { error: true, message: 'Kartu tidak ditemukan' };
  await backend.rule({ path: '/api/domvela/customer/card', body });
  const { navigation } = renderScreen(store, CreditCardPage);
  fireEvent.press(await screen.findByRole('button', { name: 'Tambah Kartu' }));
  expect(navigation.navigate).toHaveBeenCalledWith('EditCreditCardPage', { option: 'add' });
  screen.unmount();

  // A card that was just registered may appear in the list a moment later.
  renderScreen(store, CreditCardPage, { option: 'add', verified: '48111111-1114' });
  await screen.findByRole('button', { name: 'Coba Lagi' });
  expect(screen.queryByRole('button', { name: 'Tambah Kartu' })).toBeNull();
});
