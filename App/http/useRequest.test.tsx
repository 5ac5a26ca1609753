import { act, renderHook } from '@testing-library/react-native';
import { text } from '@/types/readers';
import { get } from './define';
import { useAnswer } from './useAnswer';
import { useRequest } from './useRequest';

type Answer = (body: object | null) => Promise<void>;

/** The requests of the screen, each with a way to answer it. */
const asked: { address: string; answer: Answer }[] = [];

beforeEach(() => {
  asked.length = 0;
  globalThis.fetch = jest.fn(
    (address) =>
      new Promise<Response>((resolve, reject) => {
        const answer: Answer = (body) =>
          act(async () =>
            body
              ? resolve(new Response(JSON.stringify(body)))
              : reject(new TypeError('Network request failed')),
          );
        asked.push({ address: String(address), answer });
      }),
  );
});

const ask = async (request: () => unknown) => {
  await act(async () => {
    request();
  });
  return asked.at(-1) as (typeof asked)[number];
};

const deals = get(() => text)<[place: string]>('/deals/:place');

test('a screen keeps its answer through a failure of the same question, and is told why', async () => {
  const { result } = renderHook(() => useRequest(deals));
  expect(result.current).toMatchObject({ data: null, error: '', fetching: false });
  const first = await ask(() => result.current.ask('home'));
  expect(first.address).toMatch(/[^/]\/deals\/home$/);
  expect(result.current.fetching).toBe(true);
  await first.answer({ error: null, data: 'deals' });
  expect(result.current).toMatchObject({ data: 'deals', error: '', fetching: false });

  await (await ask(() => result.current.ask('home'))).answer({ error: true, message: 'Habis' });
  expect(result.current).toMatchObject({ data: 'deals', error: 'Habis', fetching: false });
  const other = await ask(() => result.current.ask('garden'));
  expect(result.current).toMatchObject({ data: null, error: '', fetching: true });
  await other.answer(null);
  expect(result.current).toMatchObject({ data: null, error: 'Terjadi kesalahan koneksi' });
});

test('of two requests the newer one decides what shows, whichever answers last', async () => {
  const sisters = { ...deals, root: 'https://sister.example/api/' };
  const { result } = renderHook(() => useRequest(sisters));
  const older = await ask(() => result.current.ask('one'));
  const newer = await ask(() => result.current.ask('two'));
  expect(newer.address).toBe('https://sister.example/api/deals/two');
  await newer.answer({ error: null, data: 'new' });
  await older.answer({ error: null, data: 'old' });
  expect(result.current).toMatchObject({ data: 'new', fetching: false });
});

test('a screen sends a new request for other values, not for the same ones written otherwise', async () => {
  const stores = get(() => text)<[near: object | null]>('/stores?*');
  const at = (near: object | null | undefined, definition = stores) => ({ definition, near });
  const { result, rerender } = renderHook(
    ({ definition, near }: ReturnType<typeof at>) => useAnswer(definition, near),
    {
      initialProps: at(undefined),
    },
  );
  await act(() => result.current.refresh());
  expect(asked).toHaveLength(0);
  rerender(at(null));
  rerender(at({ city: 'Bogor', page: 1 }));
  rerender(at({ page: 1, city: 'Bogor' }));
  rerender(at({ page: 1, city: 'Bogor' }, { ...stores, root: 'https://sister.example/' }));
  expect(asked.map(({ address }) => address.replace(/.*\/api\/domvela/, ''))).toEqual([
    '/stores',
    '/stores?city=Bogor&page=1',
    'https://sister.example/stores?city=Bogor&page=1',
  ]);
  await asked[2]?.answer({ error: null, data: 'newest' });
  await asked[0]?.answer({ error: null, data: 'first' });
  expect(result.current).toMatchObject({ data: 'newest', fetching: false });
});
