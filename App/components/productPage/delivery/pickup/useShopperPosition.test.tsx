import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { DEFAULT_POSITION } from '@/basics/distance';
import { appState } from '@/platform/appState';
import { position } from '@/platform/position';
import LocationActions from '@/store/location';
import { storeReducer } from '@/store/records';
import { useShopperPosition } from './useShopperPosition';

const home = { latitude: -6.1, longitude: 106.9 };
const network = { latitude: -6.3, longitude: 106.7 };

afterEach(() => jest.useRealTimers());

/** The shopper's answer to the phone's question, some seconds later. */
const answerAfter = (seconds: number, isAllowed: boolean) => () =>
  new Promise<boolean>((resolve) => setTimeout(resolve, seconds * 1000, isAllowed));

test.each([
  ['the phone’s', answerAfter(0, true), home, home],
  ['the phone’s, however long its question covers them', answerAfter(9, true), home, home],
  ['the middle of the city if a browser is slow', answerAfter(9, true), home, DEFAULT_POSITION],
  ['the network’s if the app may not use the phone’s', answerAfter(0, false), null, network],
  ['the middle of the city when nobody answers', answerAfter(99, true), null, DEFAULT_POSITION],
])('stores are sorted once, by this position: %s', async (_, askPermission, phone, expected) => {
  jest.useFakeTimers();
  jest.spyOn(position, 'askPermission').mockImplementation(askPermission);
  jest.spyOn(appState, 'isActive').mockReturnValue(expected !== home);
  jest.spyOn(position, 'current').mockResolvedValue(phone);
  const store = legacy_createStore(storeReducer);
  const { result } = renderHook(useShopperPosition, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  const answerNetwork = () => store.dispatch(LocationActions.ipLocationSuccess(network));
  expect(result.current).toBeNull();
  await act(async () => {
    if (expected === network) answerNetwork();
  });
  for (const ms of [8_000, 2_000]) await act(() => jest.advanceTimersByTimeAsync(ms));
  expect(result.current).toEqual(expected);
  act(answerNetwork);
  expect(result.current).toEqual(expected);
});
