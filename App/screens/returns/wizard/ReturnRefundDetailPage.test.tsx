import { fireEvent, screen } from '@testing-library/react-native';
import { haveChanged } from '@/http/subjects';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import { createTestStore } from '../../../../scripts/test/appStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import { emptyForm, placeOf } from '../request/pickupForm';
import { chosenIn, returnProductsOf } from '../request/selection';
import ReturnRefundDetailPage from './ReturnRefundDetailPage';

const { backend, store, ask } = createTestStore();
const ORDER = 'UVR260009';

test('a product that another device has returned meanwhile is chosen anew', async () => {
  const order = await ask(
    ReturnRefundActions.orderDataRequest(ORDER, 'rina@example.test'),
    ({ returnRefund }) => returnRefund.data,
  );
  const id = order.invoices[0]?.items[0]?.sales_order_item_id ?? 0;
  const chosen = chosenIn(order, { ticked: [id], quantities: {} });
  const products = returnProductsOf(chosen, order.order_date);
  const address = { customer_id: order.customer_id, ...placeOf(emptyForm) };
  store.dispatch(ReturnHandlerActions.setProductForReturn(products, [], address));
  const [made] = Object.values((await backend.data()).returns);
  const item = { ...made?.item, sales_order_item_id: id };
  await backend.patch({ returns: { RF1: { ...made, order_no: ORDER, item } } });
  const { navigation } = renderScreen(store, ReturnRefundDetailPage);
  // As after a refusal.
  haveChanged(['returns']);
  fireEvent.press(await screen.findByText('Pilih Ulang'));
  expect(navigation.goBack).toHaveBeenCalled();
  expect(screen.queryByText('Selanjutnya')).toBeNull();
});
