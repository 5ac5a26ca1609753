import { fireEvent, screen } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ConfirmationReorder from './ConfirmationReorder';

const { backend, store, signIn } = createCustomerStore();
const EMAIL = 'rina@example.test';

test('an address is chosen by its number, also where the address book writes that as a text', async () => {
  await signIn(EMAIL);
  const data = [{ address_id: '501', address_name: 'Rumah' }];
  await backend.rule({ path: '/api/domvela/customer/address/list', body: { error: null, data } });
  const itemData = { invoiceId: 'INV2600141', email: EMAIL };
  const { unmount } = renderScreen(store, ConfirmationReorder, { itemData });
  for (const name of ['Dikirim ke Alamat Anda', 'Pilih Alamat', 'Rumah', 'Pilih'])
    fireEvent.press(await screen.findByRole('button', { name }));
  await screen.findByText(/biaya ongkir/);
  unmount();
  const choice = (await backend.requests()).find(({ path }) => path.endsWith('/moved/choice'));
  expect(choice?.body).toMatchObject({ data: { action: 'delivery', customer_address_id: 501 } });
});
