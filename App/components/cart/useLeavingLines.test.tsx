import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isStamp } from '@/shop/cartLines';
import { MEMBERSHIP } from '@/shop/memberships';
import CartActions from '@/store/cart';
import type { LineChange } from '@/types/cart';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import type { ShownLine } from './cartChanges';
import { useCart } from './useCart';
import { useLeavingLines } from './useLeavingLines';

const { backend, store, ask, signIn } = createCustomerStore();
const FULL = 'Wishlist penuh';
const line = { sku: '10000001', qty_ordered: 1, is_checked: true };

type Actions = ReturnType<typeof useLeavingLines>;

async function openCart(items: LineChange[], callSnackbarWithAction = jest.fn()) {
  await signIn('rina@example.test');
  await ask(CartActions.cartDeleteRequest(), ({ cart }) => !cart.fetching && !cart.data);
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => cart.data?.items[1]);
  const { result } = renderHook(
    () => ({ ...useLeavingLines({ callSnackbarWithAction }), ...useCart() }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  return result;
}

test.each<[string, (actions: Actions, line: ShownLine) => unknown, RegExp, boolean[]]>([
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
  'of two lines with the same product, the one that stamps pay for is %s, the other stays; then the cart can be paid',
  async (_, leave, message, remainingStamps) => {
    const digital_stamp = { is_digital_stamp: true, stamp_used: 10 };
    const items = [line, { ...line, digital_stamp, shipping: {} }];
    const callSnackbarWithAction = jest.fn();
    const result = await openCart(items, callSnackbarWithAction);
    if (remainingStamps.length > 1)
      await backend.rule({ path: '/api/domvela/wishlist', body: { error: true, message: FULL } });

    const [stampLine] = result.current.lines.filter(isStamp);
    const latestCart = await act(async () => {
      if (stampLine) await leave(result.current, stampLine);
      return result.current.settled();
    });
    expect(latestCart?.cart?.items.map(isStamp)).toEqual(remainingStamps);
    expect(callSnackbarWithAction.mock.lastCall?.[0]).toMatch(message);
  },
  20_000,
);

test('of several lines that are moved to the wishlist, one that can’t be wished for stays', async () => {
  const result = await openCart([line, { ...line, sku: MEMBERSHIP }]);
  const latestCart = await act(async () => {
    await result.current.moveLines(result.current.lines);
    return result.current.settled();
  });
  expect(latestCart?.cart?.items).toMatchObject([{ sku: MEMBERSHIP }]);
});
