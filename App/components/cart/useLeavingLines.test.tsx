import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isStamp } from '@/shop/cartLines';
import CartActions from '@/store/cart';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import type { ShownLine } from './cartChanges';
import { useCart } from './useCart';
import { useLeavingLines } from './useLeavingLines';

const { backend, store, ask, signIn } = createCustomerStore();
const FULL = 'Wishlist penuh';

type Ways = ReturnType<typeof useLeavingLines>;

test.each<[string, (ways: Ways, line: ShownLine) => unknown, RegExp, boolean[]]>([
  ['removed', ({ removeLine }, line) => removeLine(line), /Berhasil menghapus/, [false]],
  ['moved to the wishlist', ({ moveLine }, line) => moveLine(line), /wishlist/i, [false]],
  ['moved with others', ({ moveLines }, line) => moveLines([line]), /^1 produk/, [false]],
  [
    'kept when the wishlist is full',
    ({ moveLine }, line) => moveLine(line),
    /penuh/,
    [false, true],
  ],
  ['kept among others', ({ moveLines }, line) => moveLines([line]), /penuh/, [false, true]],
])(
  'of one product twice in the cart, only the line that stamps pay for is %s; then the cart can be paid',
  async (_, leave, told, staying) => {
    await signIn('rina@example.test');
    const line = { sku: '10000001', qty_ordered: 1, is_checked: true };
    const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
    const items = [line, { ...line, digital_stamp, shipping: {} }];
    await ask(CartActions.cartDeleteRequest(), ({ cart }) => !cart.fetching && !cart.data);
    await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items[1]);
    if (staying.length > 1)
      await backend.rule({ path: '/api/domvela/wishlist', body: { error: true, message: FULL } });

    const callSnackbarWithAction = jest.fn();
    const { result } = renderHook(
      () => ({ ...useLeavingLines({ callSnackbarWithAction }), ...useCart() }),
      { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
    );
    const [stamped] = result.current.lines.filter(isStamp);
    const held = await act(async () => {
      if (stamped) await leave(result.current, stamped);
      return result.current.settled();
    });
    expect(held?.cart?.items.map(isStamp)).toEqual(staying);
    expect(callSnackbarWithAction.mock.lastCall?.[0]).toMatch(told);
  },
  20_000,
);
