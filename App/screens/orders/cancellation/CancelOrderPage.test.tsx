import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { send } from '@/http/send';
import { keepToken } from '@/http/token';
import type { ScreenProps } from '@/navigation/params';
import { requests } from '@/shop/requests';
import { createTestStore } from '../../../../scripts/test/appStore';
import CancelOrderPage from './CancelOrderPage';

const { backend, store } = createTestStore();
const ORDER = 'UVR260001';

test('an order that was paid on another device meanwhile is only cancelled when asked anew', async () => {
  await backend.patch({ sessions: { token: 1001 } });
  await keepToken('token');
  const { data } = await send(requests.getOrder, ORDER, 'rina@example.test');
  const goBack = jest.fn();
  const props = {
    navigation: { goBack, canGoBack: () => true },
    route: { params: { orderData: data?.data } },
  } as unknown as ScreenProps<'CancelOrderPage'>;
  render(
    <Provider store={store}>
      <CancelOrderPage {...props} />
    </Provider>,
  );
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
  expect(goBack).toHaveBeenCalled();
});
