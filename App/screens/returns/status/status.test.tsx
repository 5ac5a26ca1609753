import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, createElement } from 'react';
import { Provider } from 'react-redux';
import { pause } from '@/basics/clock';
import { onNotificationOpened } from '@/navigation/notifications/PushNotifications';
import { expectedRefund, sumOf } from '@/shop/refund';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import type { ReturnStatus, ReturnStatusItem } from '@/types/returns';
import { createTestStore } from '../../../../scripts/test/appStore';
import { tap } from '../../../../scripts/test/tap';
import EditRefundStatusImagePage from './photos/EditRefundStatusImagePage';
import ReturnRefundStatusPage from './ReturnRefundStatusPage';
import { estimateLineOf, listedRefund } from './storedRefund';

const { backend, store, ask } = createTestStore();
const EMAIL = 'rina@example.test';
const ORDER = 'UVR260019';

const open = (Screen: ComponentType<never>, params: object) => {
  const navigation = { canGoBack: () => true, navigate: jest.fn() };
  const props = { navigation, route: { params } };
  render(
    <Provider store={store}>{createElement(Screen as ComponentType<object>, props)}</Provider>,
  );
  return navigation;
};

const returnsOf = (order: string) =>
  ask(
    ReturnRefundActions.userStatusReturnRequest(order, EMAIL),
    ({ returnRefund }) => !returnRefund.fetchingStatusReturn && returnRefund.statusReturn,
  );

beforeEach(() => backend.reset());

test('the total refund counts all vouchers, but its breakdown only those that it lists', () => {
  const request = {
    subtotal: 500,
    refund_shipping_default: 100,
    refund_voucher_amount: 50,
    redeem_voucher_amount: 20,
    registration_voucher_amount: 4,
    refund_voucher_bc_amount: 2,
    paypoint_voucher_amount: 1,
  } as ReturnStatus;
  expect(sumOf(expectedRefund(request))).toBe(677);
  expect(sumOf(listedRefund(request))).toBe(651);

  const free = [1, 2].map((qty_ordered) => ({ sales_order_item_id: qty_ordered, qty_ordered }));
  const line = estimateLineOf({ qty: 3, promo_items: free } as ReturnStatusItem);
  expect(line.promo_items.map(({ qty_refunded }) => qty_refunded)).toEqual([3, 6]);
});

test('only the rejected one of several returns says that it was rejected', async () => {
  open(ReturnRefundStatusPage, { orderData: { order_id: ORDER, email: EMAIL } });
  // Fails if more than one of them says so.
  await screen.findByText('Pengajuan ditolak');
});

test('a notification about a return also updates the page if that is open already', async () => {
  open(ReturnRefundStatusPage, { orderData: { order_id: ORDER, email: EMAIL } });
  await screen.findByText('Pengajuan ditolak');
  await backend.patch({ returns: { RF260001: { status: 'rejected', criteria_id: 2 } } });
  await act(() =>
    onNotificationOpened({ data: { page_type: 'order-refund', url_key: `${ORDER},${EMAIL}` } }),
  );
  await waitFor(() => expect(screen.getAllByText('Pengajuan ditolak')).toHaveLength(2));
});

test('when the returns of an order fail to load, those of another order are not shown instead', async () => {
  await returnsOf(ORDER);
  await backend.rule({ path: '/returns/wapi-backend/refund/status', times: 1, status: 503 });
  open(ReturnRefundStatusPage, { orderData: { order_id: 'UVR260001', email: EMAIL } });
  fireEvent.press(await screen.findByText('Coba Lagi'));
  expect(screen.queryByText('No Pengajuan')).toBeNull();
  await screen.findByText(/^Belum ada pengajuan/);
});

test('only photos taken on the page are changed', async () => {
  const [request] = await returnsOf(ORDER);
  const imagesBefore = request?.item.images ?? [];
  const finishUpload = (id: number, image_url: string) =>
    act(() => {
      store.dispatch(
        ReturnHandlerActions.setImageForUploadSuccess({ id, output: { image_key: '', image_url } }),
      );
    });
  const { navigate } = open(EditRefundStatusImagePage, { data: request });
  finishUpload(1, 'late.jpg');
  fireEvent.press(screen.getByLabelText('Pilih foto 2'));
  fireEvent.press(screen.getByRole('button', { name: 'Ubah Foto' }));
  expect(navigate).toHaveBeenCalledWith('CameraPage', { data: imagesBefore[1] });
  finishUpload(2, 'new.jpg');
  fireEvent.press(screen.getByText('Kirim'));
  await screen.findByText('Sukses mengubah gambar');
  await waitFor(() =>
    expect(store.getState().returnRefund.statusReturn?.[0]?.item.images).toEqual(
      imagesBefore.map((photo, index) =>
        index === 1 ? { ...photo, image_url: 'new.jpg' } : photo,
      ),
    ),
  );
});

test('a photo whose upload has failed can be taken again, and is not reported as changed', async () => {
  const [request] = await returnsOf(ORDER);
  open(EditRefundStatusImagePage, { data: request });
  const retake = () => fireEvent.press(screen.getByRole('button', { name: 'Ubah Foto' }));
  retake();
  await backend.rule({ path: '/returns/wapi-backend/refund/photo', times: 1, drop: true });
  act(() => {
    store.dispatch(ReturnHandlerActions.setImageForUpload({ id: 1, image: '' }));
  });
  await screen.findByText('Terjadi kesalahan koneksi');
  expect(screen.getByRole('button', { name: 'Ubah Foto' })).toBeEnabled();
  fireEvent.press(screen.getByLabelText('Pilih foto 2'));
  retake();
  act(() => {
    const output = { image_key: '', image_url: 'new.jpg' };
    store.dispatch(ReturnHandlerActions.setImageForUploadSuccess({ id: 2, output }));
  });
  // The shopper leaves the camera without a photo.
  retake();
  fireEvent.press(screen.getByText('Kirim'));
  await screen.findByText(/^Foto baru belum terunggah/);
  // The second half of a double tap changes nothing.
  tap(screen.getByText('Kirim'));
  await act(() => pause(400));
  screen.getByText(/^Foto baru belum terunggah/);
  expect(screen.queryByText('Sukses mengubah gambar')).toBeNull();
  // The shopper may still send the other photos.
  fireEvent.press(screen.getByText('Kirim'));
  await screen.findByText('Sukses mengubah gambar');
});
