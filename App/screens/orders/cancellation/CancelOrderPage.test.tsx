import { fireEvent, screen } from '@testing-library/react-native';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import CancelOrderPage from './CancelOrderPage';

const { backend, store, signIn } = createCustomerStore();
const ORDER = 'UVR260001';

test('an order that was paid on another device meanwhile is only cancelled at the second request', async () => {
  await signIn('rina@example.test');
  const { data } = await send(requests.getOrder, ORDER, 'rina@example.test');
  const orderData = data?.data ?? undefined;
  const { navigation } = renderScreen(store, CancelOrderPage, { orderData });
  const order = async () => (await backend.data()).orders[ORDER]?.status;
  const cancel = () => fireEvent.press(screen.getByRole('button', { name: 'Batalkan Pesanan' }));

  const payment = { status: 'paid' };
  await backend.patch({ orders: { [ORDER]: { status: 'processing', payment } } });
  fireEvent.press(screen.getByRole('radio', { name: 'Berubah pikiran' }));
  cancel();
  await screen.findByText(/^Pesanan ini baru saja dibayar/);
  expect(await order()).toBe('processing');
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);

  fireEvent.press(screen.getByRole('radio', { name: 'Berubah pikiran' }));
  cancel();
  await screen.findByRole('button', { name: 'Batalkan Pesanan', busy: false });
  expect(await order()).toBe('canceled');
  expect(navigation.goBack).toHaveBeenCalled();
});
