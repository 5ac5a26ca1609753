import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import Front from '@/kit/page/Front';
import { combined } from '@/store/records';
import StoreLocationActions from '@/store/storeLocation';
import { useNearestStores } from './useNearestStores';

jest.mock('@/platform/position', () => ({
  position: { askPermission: () => new Promise(() => {}) },
}));

test('stores that could not be loaded are asked for again on the next visit, others are not', () => {
  let isInFront = true;
  const store = legacy_createStore(combined);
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
  const asked = () =>
    dispatch.mock.calls.filter(([{ type }]) => type === 'STORE_LOCATION_REQUEST').length;

  visit();
  expect(asked()).toBe(1);
  act(() => {
    store.dispatch(StoreLocationActions.storeLocationFailure('Terjadi kesalahan koneksi'));
  });
  visit();
  expect(asked()).toBe(2);
});
