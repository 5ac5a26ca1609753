import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import Front from '@/kit/page/Front';
import { position } from '@/platform/position';
import { storeReducer } from '@/store/records';
import StoreLocationActions from '@/store/storeLocation';
import { useNearestStores } from './useNearestStores';

jest.mock('@/platform/position', () => ({
  position: { askPermission: jest.fn(() => new Promise(() => {})) },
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
