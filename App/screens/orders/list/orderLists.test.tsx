import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { useOrderList } from './useOrderList';
import { useOrderSearch } from './useOrderSearch';

const { backend, store, signIn } = createCustomerStore();
const wrapper = ({ children }: { children: React.ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

beforeEach(() => signIn('rina@example.test'));

test('orders stay on the screen if a pull-down fails, and the shopper is told so', async () => {
  const { result } = renderHook(useOrderList, { wrapper });
  await waitFor(() => expect(result.current.rows).not.toBeNull());
  const { rows } = result.current;
  await backend.rule({ path: '/api/domvela/order/list', drop: true });
  const failure = await act(() => result.current.load());
  expect(failure).toEqual(expect.any(String));
  expect(result.current).toMatchObject({ rows, error: failure });
});

test('a failed search says so, and can be retried', async () => {
  const { result } = renderHook(useOrderSearch, { wrapper });
  const message = 'Pencarian sedang ditutup';
  const path = '/api/domvela/order/search';
  await backend.rule({ path, times: 1, body: { error: true, message } });
  act(() => result.current.type('sofa'));
  act(() => result.current.found.load());
  await waitFor(() => expect(result.current.found.error).toBe(message));
  act(() => result.current.found.load());
  await waitFor(() => expect(result.current.found.rows).not.toBeNull());
});

test('one search starts after the last letter, and none for a word that is too short', async () => {
  const { result } = renderHook(useOrderSearch, { wrapper });
  jest.useFakeTimers();
  for (const text of ['s', 'so', 'sof', 'sofa']) {
    act(() => result.current.type(text));
    expect(result.current.isActive).toBe(text.length >= 3);
    act(() => jest.advanceTimersByTime(900));
  }
  expect(result.current).toMatchObject({ isActive: true, found: { rows: null } });
  act(() => jest.advanceTimersByTime(100));
  jest.useRealTimers();
  await waitFor(() => expect(result.current.found.rows).not.toBeNull());
  const searches = async () =>
    (await backend.requests()).filter(({ path }) => path.endsWith('/search'));
  expect(await searches()).toMatchObject([{ query: { keyword: 'SOFA' } }]);

  jest.useFakeTimers();
  act(() => result.current.type('so'));
  act(() => jest.advanceTimersByTime(2000));
  jest.useRealTimers();
  expect(result.current.isActive).toBe(false);
  expect(await searches()).toHaveLength(1);
});
