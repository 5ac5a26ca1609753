import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import OrderStatusDetail from './OrderStatusDetail';

const { backend, store } = createTestStore();

test.each([
  ['what a gift card has paid counts as a voucher', 'UVR260005', '- Rp 100.000'],
  ['a free product is marked as free', 'UVR260009', 'GRATIS'],
])('%s', async (_, order_id, text) => {
  const orderData = { order_id, email: 'rina@example.test' };
  renderScreen(store, OrderStatusDetail, { orderData });
  await screen.findByText(text);
});

test('the list of a parcel has the products that are too many for the page', async () => {
  const orderData = { order_id: 'UVR260006', email: 'rina@example.test' };
  renderScreen(store, OrderStatusDetail, { orderData });
  fireEvent.press(await screen.findByText('Lihat Semua Barang'));
  await screen.findByLabelText('Kayura Dara Lampu Lantai');
});

test('a repeated order opens the cart once its products are in it, and otherwise says why not', async () => {
  const orderData = { order_id: 'UVR260011', email: 'rina@example.test' };
  const { navigation } = renderScreen(store, OrderStatusDetail, { orderData });
  const repeat = async () => fireEvent.press(await screen.findByText('Ulangi Pesanan'));
  const body = { error: true, message: 'Stok barang habis' };
  await backend.rule({ path: '/api/domvela/order/repeat', times: 1, body });
  await repeat();
  await screen.findByText(body.message);
  expect(navigation.navigate).not.toHaveBeenCalled();
  await repeat();
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('CartPage'));
});

test('a customer who has yet to pay for the delivery of a moved order is led to that payment', async () => {
  const email = 'rina@example.test';
  const answer = await send(requests.createReorderCart, { invoice_no: 'INV2600141', email });
  const { navigation } = renderScreen(store, OrderStatusDetail, {
    orderData: { order_id: 'UVR260014', email },
  });
  fireEvent.press(await screen.findByRole('link', { name: 'disini' }));
  expect(navigation.navigate).toHaveBeenCalledWith(
    'PaymentPage',
    expect.objectContaining(answer.data?.data),
  );
});
