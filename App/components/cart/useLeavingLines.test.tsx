import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isStamp } from '@/shop/cartLines';
import AuthActions from '@/store/auth';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../scripts/test/appStore';
import { useCart } from './useCart';
import { useLeavingLines } from './useLeavingLines';

const { backend, store, ask } = createTestStore();

test('of one product twice in the cart, only the line paid with stamps moves to the wishlist', async () => {
  const credentials = { email: 'rina@example.test', password: 'rumahku123' };
  await ask(AuthActions.authRequest(credentials), ({ auth }) => auth.user);
  const line = { sku: '10000001', qty_ordered: 1, is_checked: true };
  const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
  const items = [line, { ...line, digital_stamp, shipping: {} }];
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items.length === 2);

  const callSnackbarWithAction = jest.fn();
  const { result } = renderHook(
    () => ({ ...useLeavingLines({ callSnackbarWithAction }), lines: useCart().lines }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  await act(() => result.current.moveLines(result.current.lines.filter(isStamp)));
  await waitFor(() => expect(callSnackbarWithAction).toHaveBeenCalled());
  const { carts } = await backend.data();
  const staying = Object.values(carts).flatMap((cart) => cart.items);
  expect(staying.map((each) => [each.sku, isStamp(each)])).toEqual([['10000001', false]]);
});
