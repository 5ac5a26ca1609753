import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import Front from '@/kit/page/Front';
import { appState } from '@/platform/appState';
import { position } from '@/platform/position';
import LocationActions from '@/store/location';
import { storeReducer } from '@/store/records';
import StoreLocationActions from '@/store/storeLocation';
import { useNearestStores } from './useNearestStores';

jest.mock('@/platform/position', () => ({
  position: { askPermission: jest.fn(() => new Promise(() => {})), watch: jest.fn(() => () => {}) },
}));

test('the next visit requests the stores again only if they failed to load', () => {
  let isInFront = true;
  const store = legacy_createStore(storeReducer);
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Front isInFront={isInFront}>{children}</Front>
    </Provider>
  );
  const { rerender } = renderHook(useNearestStores, { wrapper });
  const visit = () => {
    for (isInFront of [false, true]) rerender({});
  };
  const requestCount = () =>
    dispatch.mock.calls.filter(([{ type }]) => type === 'STORE_LOCATION_REQUEST').length;

  visit();
  expect(requestCount()).toBe(1);
  act(() => {
    store.dispatch(StoreLocationActions.storeLocationFailure('Terjadi kesalahan koneksi'));
  });
  visit();
  expect(requestCount()).toBe(2);
});

test('who refuses to share the position gets all stores without a wait', async () => {
  jest.mocked(position.askPermission).mockResolvedValueOnce(false);
  const store = legacy_createStore(storeReducer);
  const { result } = renderHook(useNearestStores, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => void store.dispatch(StoreLocationActions.storeLocationSuccess([])));
  expect(result.current.nearest.data).toEqual([]);
});

test('each visit shows the stores near the shopper’s present place, also after a long time elsewhere', async () => {
  jest.useFakeTimers();
  jest.mocked(position.askPermission).mockResolvedValue(true);
  jest.mocked(position.watch).mockImplementation((report) => {
    report({ latitude: -6.19, longitude: 106.74 });
    return () => {};
  });
  const appChanges = jest.spyOn(appState, 'onChange');
  const store = legacy_createStore(storeReducer);
  let isInFront = true;
  const { result, rerender } = renderHook(useNearestStores, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <Front isInFront={isInFront}>{children}</Front>
      </Provider>
    ),
  });
  const goToAnotherTab = () => {
    for (isInFront of [false, true]) rerender({});
  };
  const goToAnotherApp = () => {
    jest.spyOn(appState, 'longAbsences').mockReturnValue(1);
    act(() => appChanges.mock.lastCall?.[0](true));
  };
  for (const [name, goAway] of [
    ['Puri', goToAnotherTab],
    ['Bandung', goToAnotherTab],
    ['Bogor', goToAnotherApp],
  ] as const) {
    goAway();
    await act(async () => {});
    const nearest = [{ name, store_code: name }];
    act(() => void store.dispatch(LocationActions.longLatLocationSuccess(nearest)));
    expect(result.current.nearest.data).toEqual(nearest);
    act(() => jest.advanceTimersByTime(60_000));
  }
});

test.each([
  ['the nearest stores also after a question that has long covered the list', false, 'Puri'],
  ['all stores if a browser is slow: they don’t change under the finger', true, 'Bandung'],
])('the shopper sees %s', async (_, isActive, name) => {
  jest.useFakeTimers();
  jest.spyOn(appState, 'isActive').mockReturnValue(isActive);
  const isGranted = new Promise<boolean>((resolve) => setTimeout(resolve, 10_000, true));
  jest.mocked(position.askPermission).mockReturnValueOnce(isGranted);
  const store = legacy_createStore(storeReducer);
  const { result } = renderHook(useNearestStores, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const stores = (store_name: string) => [{ name: store_name, store_code: 'J001' }];
  act(() => void store.dispatch(StoreLocationActions.storeLocationSuccess(stores('Bandung'))));
  for (const ms of [8_000, 2_000]) await act(() => jest.advanceTimersByTimeAsync(ms));
  act(() => void store.dispatch(LocationActions.longLatLocationSuccess(stores('Puri'))));
  expect(result.current.nearest.data).toMatchObject([{ name }]);
});
