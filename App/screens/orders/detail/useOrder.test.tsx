import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import Front from '@/kit/page/Front';
import AuthActions from '@/store/auth';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useOrder } from './useOrder';

const { backend, store } = createTestStore();
const FIRST = 'UVR260001';
const NEXT = 'UVR260002';

const openOrder = (order_id: string) =>
  renderHook((id: string) => useOrder({ order_id: id, email: 'rina@example.test' }), {
    initialProps: order_id,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

function Order() {
  useOrder({ order_id: FIRST, email: 'rina@example.test' });
  return null;
}

beforeEach(() => backend.reset());

test('the page shows only the order that it was opened for last', async () => {
  await backend.rule({ path: `/api/domvela/order/detail/${FIRST}`, delayMs: 200 });
  const { result, rerender, unmount } = openOrder(FIRST);
  expect(result.current).toMatchObject({ order: null, isLoading: true });
  rerender(NEXT);
  await waitFor(() => expect(result.current.order?.order_no).toBe(NEXT));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(result.current.order?.order_no).toBe(NEXT);

  act(() => result.current.refresh());
  expect(store.getState().order.fetching).toBe(true);
  expect(result.current.order?.order_no).toBe(NEXT);

  rerender(FIRST);
  expect(result.current).toMatchObject({ order: null, isLoading: true });
  unmount();
  expect(store.getState().order).toMatchObject({ data: null, fetching: false });
});

test('an unpaid order is refetched once when the deadline of its payment has passed', async () => {
  const { result, unmount } = openOrder(FIRST);
  const order = await waitFor(() => {
    expect(result.current.order).not.toBeNull();
    return result.current.order;
  });
  // Phones wait for a random time before this refetch; this test doesn't.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const expire_transaction = new Date(Date.now() + 500).toISOString();
  const unpaidOrder = {
    ...order,
    status: 'new',
    payment: { ...order?.payment, expire_transaction },
  };
  await backend.rule({ path: '/api/domvela/order/detail', times: 1, body: { data: unpaidOrder } });
  act(() => result.current.refresh());
  await waitFor(() => expect(result.current.order?.status).toBe('new'));
  await waitFor(() => expect(result.current.order?.status).toBe(order?.status), { timeout: 5000 });
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(await backend.requests()).toHaveLength(3);
  jest.restoreAllMocks();
  unmount();
});

test('an order is loaded again when its page comes back to the front', async () => {
  const page = (isInFront: boolean) => (
    <Provider store={store}>
      <Front isInFront={isInFront}>
        <Order />
      </Front>
    </Provider>
  );
  const expectRequests = async (times: number) =>
    waitFor(async () => expect(await backend.requests()).toHaveLength(times));
  const { rerender, unmount } = render(page(true));
  await expectRequests(1);
  rerender(page(false));
  rerender(page(true));
  await expectRequests(2);
  unmount();
});

test('an order is dropped when its customer signs out, which shows no failure', async () => {
  const { result } = openOrder(FIRST);
  await waitFor(() => expect(result.current.order?.order_no).toBe(FIRST));

  await act(async () => {
    store.dispatch(AuthActions.authUserInit());
  });
  expect(result.current).toMatchObject({ order: null, isLoading: true });
});

test('an incomplete order is shown, and a missing one is reported as missing', async () => {
  const path = '/api/domvela/order/detail';
  await backend.rule({
    path,
    body: {
      error: null,
      data: {
        order_no: FIRST,
        has_changed_payment: null,
        skuList: 'S1',
        refund: [{ status: 'new' }],
        shipment: [{ invoice_no: 'INV1', reorder: [], carrier: {}, shipment_tracking: {} }],
      },
    },
  });
  const { result, rerender } = openOrder(FIRST);
  await waitFor(() => expect(result.current.order).not.toBeNull());
  const { order } = result.current;
  expect(order).toMatchObject({ payment: {}, has_changed_payment: null, skuList: ['S1'] });
  expect(order?.refund).toHaveLength(1);
  // An empty record means that there is none.
  const [shipment] = order?.shipment ?? [];
  expect(shipment).toMatchObject({ details: [] });
  expect([shipment?.reorder, shipment?.carrier, shipment?.shipment_tracking]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);

  await backend.reset();
  rerender('UVR9');
  await waitFor(() => expect(result.current.error).not.toBeNull());
  expect(result.current).toMatchObject({ order: null, isLoading: false, isMissing: true });
});

test.each([
  ['an empty answer', { body: { error: null, data: {} } }, true],
  ['a lost connection', { drop: true }, false],
  ['an unreadable answer', { body: { error: null, data: 7 } }, false],
])('only an empty answer means that the order is missing: %s', async (_, rule, isMissing) => {
  await backend.rule({ path: '/api/domvela/order/detail', ...rule });
  const { result } = openOrder(FIRST);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current).toMatchObject({ order: null, isMissing });
});
