import { act, fireEvent, screen } from '@testing-library/react-native';
import { LATE_MS } from '@/http/lostAnswers';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import OfflineDealsDetailPage from './OfflineDealsDetailPage';

const { backend, store, signIn } = createCustomerStore();

test('nobody waits long at the till for a code whose check gets no answer', async () => {
  const { customer_id } = await signIn('rina@example.test');
  const voucher = (await backend.data()).wallets[customer_id]?.store.find(
    ({ deals_data }) => deals_data,
  );
  jest.useFakeTimers();
  globalThis.fetch = () => new Promise(() => {});
  renderScreen(store, OfflineDealsDetailPage, { voucher });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(LATE_MS));
  await pass();
  fireEvent.press(screen.getByRole('button', { name: 'Show QR Code' }));
  await pass();
  screen.getByRole('button', { name: 'Offline (Toko)' });
});
