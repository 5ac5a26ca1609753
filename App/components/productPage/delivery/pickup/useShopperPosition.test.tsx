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

const appChanges = jest.spyOn(appState, 'onChange');

/** A browser's answer, some seconds later. */
const after =
  <Answer,>(seconds: number, answer: Answer) =>
  () =>
    new Promise<Answer>((resolve) => setTimeout(resolve, seconds * 1000, answer));

/** The same for a phone, whose question covers the app meanwhile. */
const coveredFor =
  <Answer,>(seconds: number, answer: Answer) =>
  async () => {
    appChanges.mock.lastCall?.[0](false);
    await after(seconds, answer)();
    appChanges.mock.lastCall?.[0](true);
    return answer;
  };

test.each([
  ['the phone’s', after(0, true), after(0, home), home],
  [
    'the phone’s, however long its questions cover them',
    coveredFor(9, true),
    coveredFor(9, home),
    home,
  ],
  ['the middle of the city if a browser is slow', after(9, true), after(0, home), DEFAULT_POSITION],
  ['the network’s if the app may not use the phone’s', after(0, false), after(0, null), network],
  ['the middle of the city when nobody answers', after(99, true), after(0, null), DEFAULT_POSITION],
])('stores are sorted once, by this position: %s', async (_, askPermission, locate, expected) => {
  jest.useFakeTimers();
  jest.spyOn(position, 'askPermission').mockImplementation(askPermission);
  jest.spyOn(position, 'current').mockImplementation(locate);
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
  for (const ms of [8_000, 10_000]) await act(() => jest.advanceTimersByTimeAsync(ms));
  expect(result.current).toEqual(expected);
  act(answerNetwork);
  expect(result.current).toEqual(expected);
});
