import { act, renderHook } from '@testing-library/react-native';
import { text } from '@/types/readers';
import { get } from './define';
import { useAnswer } from './useAnswer';
import { useRequest } from './useRequest';

type Answer = (body: object | null) => Promise<void>;

/** The requests of the screen, each with a way to answer it. */
const sentRequests: { address: string; answer: Answer }[] = [];

beforeEach(() => {
  sentRequests.length = 0;
  globalThis.fetch = jest.fn(
    (address) =>
      new Promise<Response>((resolve, reject) => {
        const answer: Answer = (body) =>
          act(async () =>
            body
              ? resolve(new Response(JSON.stringify(body)))
              : reject(new TypeError('Network request failed')),
          );
        sentRequests.push({ address: String(address), answer });
      }),
  );
});

const ask = async (request: () => unknown) => {
  await act(async () => {
    request();
  });
  return sentRequests.at(-1) as (typeof sentRequests)[number];
};

const deals = get(() => text)<[place: string]>('/deals/:place');

test('a screen keeps its answer when the same request fails later, and gets the reason', async () => {
  const { result } = renderHook(() => useRequest(deals));
  expect(result.current).toMatchObject({ data: null, error: '', fetching: false });
  const firstRequest = await ask(() => result.current.ask('home'));
  expect(firstRequest.address).toMatch(/[^/]\/deals\/home$/);
  expect(result.current.fetching).toBe(true);
  await firstRequest.answer({ error: null, data: 'deals' });
  expect(result.current).toMatchObject({ data: 'deals', error: '', fetching: false });

  await (await ask(() => result.current.ask('home'))).answer({ error: true, message: 'Habis' });
  expect(result.current).toMatchObject({ data: 'deals', error: 'Habis', fetching: false });
  const otherRequest = await ask(() => result.current.ask('garden'));
  expect(result.current).toMatchObject({ data: null, error: '', fetching: true });
  await otherRequest.answer(null);
  expect(result.current).toMatchObject({ data: null, error: 'Terjadi kesalahan koneksi' });
});

test('of two requests the newer one decides what shows, whichever answers last', async () => {
  const sisterDeals = { ...deals, root: 'https://sister.example/api/' };
  const { result } = renderHook(() => useRequest(sisterDeals));
  const olderRequest = await ask(() => result.current.ask('one'));
  const newerRequest = await ask(() => result.current.ask('two'));
  expect(newerRequest.address).toBe('https://sister.example/api/deals/two');
  await newerRequest.answer({ error: null, data: 'new' });
  await olderRequest.answer({ error: null, data: 'old' });
  expect(result.current).toMatchObject({ data: 'new', fetching: false });
});

test('a screen sends a new request for other values, not for the same ones in another order', async () => {
  const stores = get(() => text)<[near: object | null]>('/stores?*');
  const propsFor = (near: object | null | undefined, definition = stores) => ({ definition, near });
  const { result, rerender } = renderHook(
    ({ definition, near }: ReturnType<typeof propsFor>) => useAnswer(definition, near),
    {
      initialProps: propsFor(undefined),
    },
  );
  await act(() => result.current.refresh());
  expect(sentRequests).toHaveLength(0);
  rerender(propsFor(null));
  rerender(propsFor({ city: 'Bogor', page: 1 }));
  rerender(propsFor({ page: 1, city: 'Bogor' }));
  rerender(propsFor({ page: 1, city: 'Bogor' }, { ...stores, root: 'https://sister.example/' }));
  expect(sentRequests.map(({ address }) => address.replace(/.*\/api\/domvela/, ''))).toEqual([
    '/stores',
    '/stores?city=Bogor&page=1',
    'https://sister.example/stores?city=Bogor&page=1',
  ]);
  await sentRequests[2]?.answer({ error: null, data: 'newest' });
  await sentRequests[0]?.answer({ error: null, data: 'first' });
  expect(result.current).toMatchObject({ data: 'newest', fetching: false });
});
