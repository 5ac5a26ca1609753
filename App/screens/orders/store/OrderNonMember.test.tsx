import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { tap } from '../../../../scripts/test/tap';
import OrderNonMember from './OrderNonMember';

jest.mock('@/platform/bringIntoSight');

const { backend, store, signIn } = createCustomerStore();

const open = () =>
  render(
    <Provider store={store}>
      <OrderNonMember />
    </Provider>,
  );
/** As on a slow phone, which reports the last letters together with the tap. */
const search = (receiptNo: string) =>
  act(() => {
    fireEvent.changeText(screen.getByLabelText('No Receipt'), receiptNo);
    fireEvent.press(screen.getByLabelText('Cari'));
  });
const wait = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

test('after a number is corrected, the answers for the former ones are not shown', async () => {
  await signIn('rina@example.test');
  open();
  search('R999');
  await screen.findByText(/^Tidak dapat menemukan/);
  fireEvent.changeText(screen.getByLabelText('No Receipt'), 'R26');
  expect(screen.queryByText(/^Tidak dapat menemukan/)).toBeNull();
  await backend.rule({ path: '/api/domvela/user/domvela/', times: 2, delayMs: 300 });
  search('R260020');
  search('R2600201');
  await screen.findByText('1 Delivery Order');
  await wait(400);
  expect(screen.queryByText(/^Tidak dapat menemukan/)).toBeNull();
});

test('a receipt that loads after the shopper has left is not saved', async () => {
  await signIn('rina@example.test');
  const { unmount } = open();
  search('R2600101');
  unmount();
  await wait(200);
  const { orderList } = store.getState().orderOfflineNonMember;
  expect(orderList.map(({ receiptNo }) => receiptNo)).not.toContain('R2600101');
});

test('a double tap removes one receipt, not also the next, which moves up to its place', async () => {
  await signIn('rina@example.test');
  open();
  for (const receiptNo of ['R2600101', 'R2600102']) {
    search(receiptNo);
    await screen.findByText(receiptNo);
  }
  await wait(400);
  for (const name of ['Hapus R2600102', 'Hapus R2600101']) tap(screen.getByLabelText(name));
  screen.getByText('R2600101');
});
