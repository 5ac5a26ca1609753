import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import VoucherRedeemPage from './VoucherRedeemPage';

const { backend, store, signIn } = createCustomerStore();

test('a voucher that a cashier has taken is gone from the list below its code', async () => {
  const { customer_id } = await signIn('rina@example.test');
  renderScreen(store, VoucherRedeemPage);
  fireEvent.press(await screen.findByRole('button', { name: /Cashback Voucher/ }));
  fireEvent.press(await screen.findByRole('button', { name: 'Offline (Toko)' }));
  await screen.findByLabelText(/^Kode QR/);
  await backend.patch({ wallets: { [customer_id]: { store: [] } } });
  fireEvent.press(screen.getByText('Kembali'));
  await waitForElementToBeRemoved(() => screen.queryByText('Cashback Voucher'));
});
