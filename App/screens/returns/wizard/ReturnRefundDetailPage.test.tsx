import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { haveChanged } from '@/http/subjects';
import Front from '@/kit/page/Front';
import type { ScreenProps } from '@/navigation/params';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnRefundActions from '@/store/returnRefund';
import { createTestStore } from '../../../../scripts/test/appStore';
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
  const goBack = jest.fn();
  const props = { navigation: { goBack } } as unknown as ScreenProps<'ReturnRefundDetailPage'>;
  const [made] = Object.values((await backend.data()).returns);
  const item = { ...made?.item, sales_order_item_id: id };
  await backend.patch({ returns: { RF1: { ...made, order_no: ORDER, item } } });
  render(
    <Provider store={store}>
      <Front isInFront>
        <ReturnRefundDetailPage {...props} />
      </Front>
    </Provider>,
  );
  // As after a refusal.
  haveChanged(['returns']);
  fireEvent.press(await screen.findByText('Pilih Ulang'));
  expect(goBack).toHaveBeenCalled();
  expect(screen.queryByText('Selanjutnya')).toBeNull();
});
