import { fireEvent, screen } from '@testing-library/react-native';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ReturnRefundPage from './ReturnRefundPage';

const { store } = createTestStore();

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
