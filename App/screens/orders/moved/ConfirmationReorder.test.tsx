import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import { tap } from '../../../../scripts/test/tap';
import ConfirmationReorder from './ConfirmationReorder';

const { backend, store, signIn } = createCustomerStore();
const EMAIL = 'rina@example.test';
const itemData = { invoiceId: 'INV2600141', email: EMAIL };

async function chooseHome() {
  await signIn(EMAIL);
  const page = renderScreen(store, ConfirmationReorder, { itemData });
  for (const name of ['Dikirim ke Alamat Anda', 'Pilih Alamat', 'Rumah', 'Pilih'])
    fireEvent.press(await screen.findByRole('button', { name }));
  await screen.findByText(/biaya ongkir/);
  return page;
}

test('an address is chosen by its number, also where the address book writes that as a text', async () => {
  const data = [{ address_id: '501', address_name: 'Rumah' }];
  await backend.rule({ path: '/api/domvela/customer/address/list', body: { error: null, data } });
  const { unmount } = await chooseHome();
  unmount();
  const choice = (await backend.requests()).find(({ path }) => path.endsWith('/moved/choice'));
  expect(choice?.body).toMatchObject({ data: { action: 'delivery', customer_address_id: 501 } });
});

test('the payment doesn’t open over another page, but once the shopper is back from there', async () => {
  const { navigation } = await chooseHome();
  fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
  navigation.isFocused = () => false;
  await waitFor(() => expect(store.getState().reorder.cartData).not.toBeNull());
  await screen.findByText(/biaya ongkir/);
  expect(navigation.navigate).not.toHaveBeenCalled();
  for (const [, comeBack] of navigation.addListener.mock.calls) comeBack();
  expect(navigation.navigate.mock.calls).toEqual([['PaymentPage', expect.anything()]]);
});

test('the answer to a choice is read out, and a double tap on “Ya” doesn’t close it', async () => {
  await signIn(EMAIL);
  const body = { error: true, message: 'Belum dapat diproses' };
  await backend.rule({ path: '/api/domvela/order/moved/choice', body });
  renderScreen(store, ConfirmationReorder, { itemData });
  fireEvent.press(await screen.findByRole('button', { name: 'Pengembalian Dana' }));
  fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
  // The second half of a double tap, after a quick answer.
  tap(await screen.findByRole('button', { name: 'Coba Lagi' }));
  expect(screen.getByRole('alert')).toHaveTextContent(body.message);
});
