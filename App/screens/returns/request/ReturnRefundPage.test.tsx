import { act, fireEvent, screen } from '@testing-library/react-native';
import { retryNow } from '@/http/nextTry';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ReturnRefundPage from './ReturnRefundPage';

const { backend, store, until } = createTestStore();

test('a quantity stays as chosen when another product is ticked', async () => {
  const data = { order_no: 'UVR260009', email: 'rina@example.test' };
  renderScreen(store, ReturnRefundPage, { itemDetail: { data } });
  fireEvent.press(await screen.findByLabelText('Tambah jumlah Ruanga Elok Lampu Gantung'));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Kembalikan Kayura Alva Sofa 3 Dudukan' }));
  expect(screen.getByLabelText('Jumlah barang Ruanga Elok Lampu Gantung')).toHaveProp('value', '2');
});

test('the return of what was collected in a store waits for the address to fetch it from', async () => {
  const data = { order_no: 'UVR260010', email: 'rina@example.test' };
  renderScreen(store, ReturnRefundPage, { itemDetail: { data } });
  fireEvent.press(await screen.findByRole('checkbox', { name: /^Kembalikan/ }));
  const next = () => screen.getByRole('button', { name: 'Selanjutnya' });
  expect(next()).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: /Tambah alamat penjemputan/ }));
  fireEvent.press(await screen.findByText('Rumah'));
  expect(next()).toBeEnabled();
});

test('an order and the saved addresses that have failed to load come by themselves', async () => {
  const data = { order_no: 'UVR260010', email: 'rina@example.test' };
  for (const part of ['order', 'addresses'])
    await backend.rule({ path: `/returns/wapi-backend/refund/${part}`, times: 1, status: 503 });
  renderScreen(store, ReturnRefundPage, { itemDetail: { data } });
  await screen.findByText('Coba Lagi');
  act(retryNow);
  fireEvent.press(await screen.findByRole('checkbox', { name: /^Kembalikan/ }));
  await act(() => until(({ returnRefund }) => returnRefund.errAddress));
  act(retryNow);
  fireEvent.press(screen.getByRole('button', { name: /Tambah alamat penjemputan/ }));
  await screen.findByText('Rumah');
});
