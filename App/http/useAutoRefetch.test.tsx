import { act, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import Front from '@/kit/page/Front';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';
import { number } from '@/types/readers';
import { createTestStore } from '../../scripts/test/appStore';
import { turnApp } from '../../scripts/test/turnApp';
import { get } from './define';
import { onNextTry, retryNow } from './nextTry';
import { send } from './send';
import { usePages } from './usePages';
import { useRequest } from './useRequest';

const { backend, store } = createTestStore();
const PATHS = { record: '/order/search', answer: '/answer', page: '/page' };
const answer = get(() => number)(PATHS.answer, { providesTags: ['orders'] });
const page = get(() => number)(PATHS.page, { providesTags: ['orders'] });

/** Shows a number from each of the three places from which screens have their data. */
function Numbers() {
  const dispatch = useAppDispatch();
  const record = useAppSelector(({ order }) => order.orderSearched);
  const { ask, data, error } = useRequest(answer);
  const pages = usePages({ ask: () => send(page), entriesOf: (entry) => [entry] });
  useEffect(() => {
    dispatch(OrderActions.orderSearchRequest('SOFA'));
    ask();
  }, [dispatch, ask]);
  const numbers = [record?.[0]?.grand_total, data, pages.entries[0], error || pages.error];
  return <Text>{numbers.join(' ')}</Text>;
}

const now = Date.now;
let passedMs = 0;
beforeAll(() => void jest.spyOn(Date, 'now').mockImplementation(() => now() + passedMs));

async function beAway(seconds: number) {
  await turnApp('background');
  passedMs += 1000 * seconds;
  await turnApp('active');
}

async function answerWith(value: number) {
  await backend.reset();
  const rule = (path: string, data: unknown) =>
    backend.rule({ path: `/api/domvela${path}`, body: { error: null, data } });
  await rule(PATHS.record, [{ order_no: 'A', grand_total: value }]);
  await rule(PATHS.answer, value);
  await rule(PATHS.page, value);
}

const countRequests = async () => (await backend.requests()).length;
const waitBriefly = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

const tabs = (isShown: boolean) => (
  <Provider store={store}>
    <Front isInFront={isShown}>
      <Numbers />
    </Front>
  </Provider>
);

test('what the shopper comes back to is loaded again, and nothing else', async () => {
  await answerWith(1);
  render(tabs(true));
  await waitFor(() => screen.getByText('1 1 1 '));

  await answerWith(2);
  await beAway(5);
  await waitBriefly();
  expect(await countRequests()).toBe(0);
  // Ten seconds may be enough for a payment in a wallet.
  await beAway(10);
  await waitFor(() => screen.getByText('2 2 2 '));
  for (let visit = 0; visit < 10; visit += 1) await beAway(6);
  await waitBriefly();
  expect(await countRequests()).toBe(3);

  // A page behind another one waits until it comes to the front.
  await answerWith(3);
  screen.rerender(tabs(false));
  await beAway(60);
  await waitBriefly();
  expect(await countRequests()).toBe(0);
  screen.rerender(tabs(true));
  await waitFor(() => screen.getByText('3 3 3 '));
  screen.rerender(tabs(false));
  screen.rerender(tabs(true));
  await waitBriefly();
  expect(await countRequests()).toBe(3);
});

test('what the shopper comes back to is loaded again, also after the clock was put back', async () => {
  await answerWith(1);
  render(tabs(true));
  await waitFor(() => screen.getByText('1 1 1 '));
  await answerWith(2);
  await beAway(-86_400);
  await waitFor(() => screen.getByText('2 2 2 '));
});

test('after a failure the old data stays, until the next try brings the new data', async () => {
  await answerWith(1);
  render(tabs(true));
  await waitFor(() => screen.getByText('1 1 1 '));
  await backend.reset();
  await backend.rule({ path: '/', drop: true });
  await beAway(60);
  await waitBriefly();
  expect(await countRequests()).toBe(3);
  screen.getByText('1 1 1 ');
  await answerWith(2);
  await waitFor(() => screen.getByText('2 2 2 '));
});

test('a retry that is due while the shopper uses another app is made on the return', async () => {
  await turnApp('background');
  const retry = jest.fn();
  onNextTry(1, retry);
  retryNow();
  expect(retry).not.toHaveBeenCalled();
  await turnApp('active');
  expect(retry).toHaveBeenCalledTimes(1);
});
