import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { customerSession } from '@/http/customerSession';
import { keepToken } from '@/http/token';
import { shownToasts } from '@/kit/toast/toasts';
import { Navigate } from '@/navigation/NavigationService';
import { MEMBERSHIP } from '@/shop/memberships';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import { createTestStore } from '../../../../../scripts/test/appStore';
import { useMembershipPurchase } from './useMembershipPurchase';

jest.mock('@/navigation/NavigationService', () => ({ Navigate: jest.fn() }));

const ITEMS = '/api/domvela/cart/minicart/items';
const { backend, store, ask, until } = createTestStore();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

beforeAll(async () => {
  await backend.patch({ sessions: { token: 1006 } });
  await keepToken('token');
});
beforeEach(() => jest.clearAllMocks());

test('the membership is paid without what is unticked in the cart, and not as an earlier payment', async () => {
  await paymentCart.keeper()('pay-earlier');
  const untickedLine = { sku: '10000001', qty_ordered: 1, is_checked: false };
  store.dispatch(CartActions.cartUpdateRequest({ items: [untickedLine] }));
  await until(({ cart }) => cart.data?.items.length);
  // As on a phone: the change reloads the cart before the first answer has come.
  await backend.rule({ method: 'GET', path: '/api/domvela/cart/minicart/', delayMs: 100 });
  const { result } = renderHook(() => useMembershipPurchase(() => {}), { wrapper });
  await act(async () => {
    result.current.buy();
  });
  await waitFor(() => expect(Navigate).toHaveBeenCalled());
  const { carts, handovers } = await backend.data();
  const [payment_cart_id] = Object.keys(handovers);
  expect(Navigate).toHaveBeenCalledWith(
    'PaymentPage',
    expect.objectContaining({ payment_cart_id }),
  );
  expect(Object.values(carts)).toMatchObject([{ items: [untickedLine, { sku: MEMBERSHIP }] }]);
  const process = (await backend.requests()).find(({ path }) => path.endsWith('/cart/process'));
  expect(process?.body).toMatchObject({ data: { selected_count: 1 } });
});

test('what else is in the cart isn’t paid if the membership can’t be added', async () => {
  const items = [{ sku: '10000001', qty_ordered: 1, is_checked: true }];
  await ask(CartActions.cartUpdateRequest({ items }), ({ cart }) => !cart.fetching);
  const body = { error: true, message: 'Coba lagi nanti' };
  await backend.rule({ method: 'POST', path: ITEMS, times: 1, body });
  const { result } = renderHook(() => useMembershipPurchase(() => {}), { wrapper });
  await act(async () => {
    result.current.buy();
  });
  await waitFor(() => expect(result.current.isBuying).toBe(false));
  expect(Navigate).not.toHaveBeenCalled();
});

test.each([
  ['being loaded', '/cart/minicart'],
  ['handed over to the payment', '/cart/process'],
])(
  'a customer who opens another page while the cart is %s isn’t taken to the payment, and can begin again',
  async (_, path) => {
    const { mock } = jest.spyOn(globalThis, 'fetch');
    const isFocused = () => !mock.calls.some(([address]) => String(address).includes(path));
    const navigation = { isFocused } as never;
    const { result } = renderHook(() => useMembershipPurchase(() => {}), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <NavigationContext value={navigation}>{wrapper({ children })}</NavigationContext>
      ),
    });
    await act(async () => {
      result.current.buy();
    });
    await waitFor(() => expect(result.current.isBuying).toBe(false));
    expect(isFocused()).toBe(false);
    expect(Navigate).not.toHaveBeenCalled();
  },
);

test.each<[string, () => void, string[]]>([
  ['a customer who closed the sheet is told of the failure', () => {}, ['Membership: Stok habis']],
  ['the next customer isn’t told of that failure', customerSession.end, []],
])('%s', async (_name, meanwhile, expected) => {
  const toastsBefore = shownToasts.get();
  const body = { error: true, message: 'Stok habis' };
  await backend.rule({ method: 'POST', path: ITEMS, times: 1, delayMs: 200, body });
  const { result, unmount } = renderHook(() => useMembershipPurchase(() => {}), { wrapper });
  const countRequests = async () =>
    (await backend.requests()).filter((each) => each.path === ITEMS).length;
  const countBefore = await countRequests();
  await act(async () => {
    result.current.buy();
  });
  await waitFor(async () => expect(await countRequests()).toBe(countBefore + 1));
  unmount();
  meanwhile();
  await act(() => until(({ cart }) => cart.err === body.message).then(() => {}));
  const newToasts = shownToasts.get().filter((toast) => !toastsBefore.includes(toast));
  expect(newToasts.map(({ text }) => text)).toEqual(expected);
});
