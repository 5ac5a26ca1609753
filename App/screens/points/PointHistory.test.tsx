import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { shownToasts } from '@/kit/toast/toasts';
import { createCustomerStore, otp } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import PointPage from './PointPage';

const { backend, store, signIn } = createCustomerStore();

test('a member who has paid with points finds the balance without them after leaving the page', async () => {
  await signIn('rina@example.test');
  const { unmount } = renderScreen(store, PointPage);
  fireEvent.press(await screen.findByRole('tab', { name: 'Input OTP' }));
  const points = [{ receive_no: 'TRX10', createdate: '6 Maret 2026', jml_point: 12 }];
  await backend.patch({ customers: { 1001: { points } } });
  unmount();
  await waitFor(() => expect(store.getState().user.member.point).toBe(12));
});

test('a long history of points shows each receipt once, and is refreshed with its balance', async () => {
  await signIn('rina@example.test');
  renderScreen(store, PointPage);
  const points = (await backend.data()).customers[1001]?.points ?? [];
  const shownReceipts = () => screen.getAllByText(/^(TRX|RDM)/).map((text) => text.props.children);
  const receipts = points.map((each) => each.receive_no);
  await waitFor(() => expect(shownReceipts()).toEqual(receipts));

  // The member buys something in a store.
  const purchase = { receive_no: 'TRX9', createdate: '5 Maret 2026', jml_point: 7 };
  const balance = points.reduce((sum, { jml_point }) => sum + jml_point, purchase.jml_point);
  await backend.patch({ customers: { 1001: { points: [purchase, ...points] } } });
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(shownReceipts()[0]).toBe('TRX9'));
  await screen.findByText(new RegExp(`^${balance.toLocaleString('id')} Point`));
});

test('a member who looks at the history while a payment is being confirmed is told how that ended', async () => {
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/otp/confirm', delayMs: 200 });
  renderScreen(store, PointPage);
  fireEvent.press(screen.getByRole('tab', { name: 'Input OTP' }));
  fireEvent.changeText(screen.getByLabelText('Kode OTP'), otp);
  fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  await waitFor(() =>
    expect(shownToasts.get()).toMatchObject([{ text: 'Mohon lanjutkan pembayaran ke kasir.' }]),
  );
});
