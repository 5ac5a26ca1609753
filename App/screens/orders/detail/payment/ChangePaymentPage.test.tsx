import { act, screen } from '@testing-library/react-native';
import { haveChanged } from '@/http/subjects';
import OrderActions from '@/store/order';
import { createTestStore } from '../../../../../scripts/test/appStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import ChangePaymentPage from './ChangePaymentPage';

const { backend, store, ask } = createTestStore();
const ORDER = 'UVR260002';

test('the changes that are left are those of the order, whichever device has used one up', async () => {
  const { cart_id } = await ask(
    OrderActions.orderRequest(ORDER, 'rina@example.test'),
    ({ order }) => order.data,
  );
  renderScreen(store, ChangePaymentPage, { paymentId: cart_id, hasChangedPayment: 0 });
  const goOn = async (order: object) => {
    await backend.patch({ orders: { [ORDER]: order } });
    await act(async () => haveChanged(['orders']));
  };
  await goOn({ has_changed_payment: 1 });
  await screen.findByText('1 kali');
  await goOn({ status: 'processing' });
  await screen.findByText(/tidak dapat diubah lagi/);
  screen.getByRole('button', { name: 'Ubah Metode Pembayaran', disabled: true });
});
