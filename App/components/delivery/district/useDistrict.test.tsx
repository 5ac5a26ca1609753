import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import Front from '@/kit/page/Front';
import { combined } from '@/store/records';
import { DEFAULT_REGION, useDistrict } from './useDistrict';

test('a page that is covered follows another district once it is in front', () => {
  let isCovered = false;
  const store = legacy_createStore(combined);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <Front isInFront={!isCovered}>{children}</Front>
    </Provider>
  );
  const { result, rerender } = renderHook(useDistrict, { wrapper });
  isCovered = true;
  rerender({});
  const chosen = { ...DEFAULT_REGION, kecamatan: { id: '7005', name: 'KEBON JERUK' } };
  act(() => result.current.chooseDistrict(chosen));
  expect(result.current.district).toEqual(DEFAULT_REGION);
  isCovered = false;
  rerender({});
  expect(result.current.district).toEqual(chosen);
});
