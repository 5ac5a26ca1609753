import { act, fireEvent, screen } from '@testing-library/react-native';
import { LATE_MS } from '@/http/lostAnswers';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import OfflineDealsDetailPage from './OfflineDealsDetailPage';

const { backend, store, signIn } = createCustomerStore();

test('nobody waits long at the till for a check of the code, but a late one hides a used code', async () => {
  const { customer_id } = await signIn('rina@example.test');
  const voucher = (await backend.data()).wallets[customer_id]?.store.find(
    ({ deals_data }) => deals_data,
  );
  jest.useFakeTimers();
  let answer = (_: Response) => {};
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  renderScreen(store, OfflineDealsDetailPage, { voucher });
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(LATE_MS);
  fireEvent.press(screen.getByRole('button', { name: 'Show QR Code' }));
  await pass(500);
  screen.getByRole('button', { name: 'Offline (Toko)' });

  const data = { hasError: 'true', transDate: '2026-03-05', errMsg: 'Voucher sudah dipakai' };
  answer(new Response(JSON.stringify({ error: null, data })));
  await screen.findByText(data.errMsg);
});
