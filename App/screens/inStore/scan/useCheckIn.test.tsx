import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import { retryNow } from '@/http/nextTry';
import { showToast } from '@/kit/toast/toasts';
import { storage } from '@/platform/storage';
import { paymentCart } from '@/shop/paymentCart';
import { keptValues } from '@/store/kept';
import StoreDataActions from '@/store/storeData';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { createTestStore } from '../../../../scripts/test/appStore';
import { useCheckIn } from './useCheckIn';

jest.mock('@/kit/toast/toasts', () => ({ showToast: jest.fn() }));

const { backend, store, until } = createTestStore();

const { now } = Date;

/** Returns a function that scans a code and waits for the step that follows. */
function renderCheckIn(parts?: ReactNode) {
  const { result } = renderHook(useCheckIn, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        {parts}
        {children}
      </Provider>
    ),
  });
  return async (code: string, step: string) => {
    act(() => result.current.checkIn(code));
    await waitFor(() => expect(result.current.step).toBe(step));
  };
}

test.each([
  ['goes on', 'keeps its cart', true, 1, 'mc-own'],
  ['ended yesterday, unnoticed,', 'begins a new cart', true, -24, null],
  ['ended an hour ago', 'keeps its cart', false, -1, 'mc-own'],
  ['ended yesterday', 'begins a new cart', false, -24, null],
])(
  'after a start, a check-in to the store whose visit %s %s',
  async (_, _does, isOpen, hours, cart) => {
    const time_expire = new Date(now() + hours * 3_600_000).toISOString();
    const visit = { store_code: 'H101', store_name: '', is_valid: true, time_expire };
    await keptValues.storeVisit.write(visit);
    await storage.setItem('minicart_id', 'mc-own');
    store.dispatch(StoreNewRetailActions.setStoreNewRetail(visit));
    store.dispatch(StoreDataActions.storeDataSuccess(visit));
    // This part notices that the time of a visit is over.
    const scan = renderCheckIn(!isOpen && <InitStoreNewRetail />);
    expect(Boolean(store.getState().storeNewRetail.data)).toBe(isOpen);
    act(() => void store.dispatch(StoreDataActions.checkStoreData()));
    await scan('H101', 'welcome');
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(await storage.getItem('minicart_id')).toBe(cart);
  },
);

test('a restart of the app doesn’t put off the end of a store visit', async () => {
  const scan = renderCheckIn(<InitStoreNewRetail />);
  await scan('H101', 'welcome');
  const visit = await act(() => until(({ storeData }) => storeData.data));
  // After a start, the record is empty.
  act(() => void store.dispatch(StoreDataActions.removeStoreData()));
  expect(await act(() => until(({ storeData }) => storeData.data))).toEqual(visit);
});

test('a visit gets its end by itself, if the first request for it failed', async () => {
  store.dispatch(StoreNewRetailActions.setStoreNewRetail(null));
  store.dispatch(StoreDataActions.removeStoreData());
  await backend.rule({ path: '/api/domvela/store/visit', times: 1, status: 500 });
  render(
    <Provider store={store}>
      <InitStoreNewRetail />
    </Provider>,
  );
  const visited = { store_code: 'H101', store_name: '' };
  act(() => void store.dispatch(StoreNewRetailActions.setStoreNewRetail(visited)));
  await act(() => until(({ storeData }) => storeData.err).then(() => {}));
  act(retryNow);
  const { time_expire } = await act(() => until(({ storeData }) => storeData.data));
  expect(time_expire).toBeTruthy();
});

test('a store visit ends on time with a message, also below the cart and on a clock that was put back', async () => {
  const time_expire = new Date(now() + 200).toISOString();
  const visit = { store_code: 'H101', store_name: '', is_valid: true, time_expire };
  store.dispatch(StoreNewRetailActions.setStoreNewRetail(visit));
  store.dispatch(StoreDataActions.storeDataSuccess(visit));
  jest.mocked(showToast).mockClear();
  renderCheckIn([<InitStoreNewRetail key="cart" checkOnly />, <InitStoreNewRetail key="home" />]);
  jest.spyOn(Date, 'now').mockImplementation(() => now() - 60_000);
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect(store.getState().storeNewRetail.data).toBeNull();
  jest.restoreAllMocks();
});

test.each([
  ['keeps its cart', () => {}, 'mc-own'],
  ['begins a new cart once the old one is paid', paymentCart.forget, null],
  [
    'begins a new cart on the next day',
    () => jest.spyOn(Date, 'now').mockImplementation(() => now() + 86_400_000),
    null,
  ],
])('a store visit that goes on after a wrong code %s', async (_, meanwhile, cart) => {
  const scan = renderCheckIn(<InitStoreNewRetail />);
  await scan('H101', 'welcome');
  await act(() => until(({ storeData }) => storeData.data).then(() => {}));
  await storage.setItem('minicart_id', 'mc-own');
  await scan('H999', 'missed');
  await act(async () => void (await meanwhile()));
  await scan('H101', 'welcome');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(await storage.getItem('minicart_id')).toBe(cart);
  expect(store.getState().storeNewRetail.data?.store_code).toBe('H101');
  act(() => void store.dispatch(StoreNewRetailActions.setStoreNewRetail(null)));
});
