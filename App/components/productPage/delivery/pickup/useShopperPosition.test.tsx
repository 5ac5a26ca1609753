import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { DEFAULT_POSITION } from '@/basics/distance';
import { position } from '@/platform/position';
import LocationActions from '@/store/location';
import { combined } from '@/store/records';
import { useShopperPosition } from './useShopperPosition';

const home = { latitude: -6.1, longitude: 106.9 };
const network = { latitude: -6.3, longitude: 106.7 };

afterEach(() => jest.useRealTimers());

test.each([
  ['the phone’s', true, home, home],
  ['the network’s for a phone that is not allowed to tell', false, null, network],
  ['the middle of the city when nobody answers', undefined, null, DEFAULT_POSITION],
])('stores are sorted once, by %s position', async (_, isAllowed, ofPhone, expected) => {
  jest.useFakeTimers();
  jest
    .spyOn(position, 'askPermission')
    .mockReturnValue(isAllowed === undefined ? new Promise(() => {}) : Promise.resolve(isAllowed));
  jest.spyOn(position, 'current').mockResolvedValue(ofPhone);
  const store = legacy_createStore(combined);
  const { result } = renderHook(useShopperPosition, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const tell = () => store.dispatch(LocationActions.ipLocationSuccess(network));
  expect(result.current).toBeNull();
  await act(async () => {
    if (isAllowed === false) tell();
  });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toEqual(expected);
  act(tell);
  expect(result.current).toEqual(expected);
});
