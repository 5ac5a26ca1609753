import { act, renderHook } from '@testing-library/react-native';
import { useApiRequest } from './apiRequest';

type Answer = (body: object | null, headers?: Record<string, string>) => Promise<void>;

/** What the handle asked for, and a way to answer it. */
const asked: { address: string; init: RequestInit; answer: Answer }[] = [];

beforeEach(() => {
  asked.length = 0;
  globalThis.fetch = jest.fn(
    (address, init) =>
      new Promise<Response>((resolve, reject) => {
        const answer: Answer = (body, headers) =>
          act(async () =>
            body
              ? resolve(new Response(JSON.stringify(body), { headers }))
              : reject(new TypeError('Network request failed')),
          );
        asked.push({ address: String(address), init: init ?? {}, answer });
      }),
  );
});

const ask = async (request: () => void) => {
  await act(async () => {
    request();
  });
  return asked.at(-1) as (typeof asked)[number];
};

test('a handle shows its last answer, keeps it through a failure and never throws', async () => {
  const { result } = renderHook(() => useApiRequest<string>());
  expect(result.current).toMatchObject({ data: null, error: '', fetching: false });

  const callback = jest.fn();
  const first = await ask(() => result.current.get('events?event=x', null, callback));
  expect(first.address).toMatch(/[^/]\/events\?event=x$/);
  expect(result.current.fetching).toBe(true);
  await first.answer({ error: null, data: 'deals' }, { 'X-Actual-Date': '5' });
  expect(result.current).toMatchObject({ data: 'deals', error: '', fetching: false });
  expect(callback).toHaveBeenCalledWith({
    response: expect.objectContaining({
      ok: true,
      headers: expect.objectContaining({ 'x-actual-date': '5' }),
    }),
  });

  await (await ask(() => result.current.get('a'))).answer({ error: true, message: 'Habis' });
  expect(result.current).toMatchObject({ data: 'deals', error: 'Habis', fetching: false });
  await (await ask(() => result.current.get('b', {}, callback))).answer(null);
  expect(result.current).toMatchObject({ data: 'deals', error: 'Terjadi kesalahan koneksi' });
  expect(callback).toHaveBeenLastCalledWith({
    response: expect.objectContaining({ ok: false, problem: 'NETWORK_ERROR' }),
  });
});

test('of two requests the newer one decides what shows, whichever answers last', async () => {
  const { result } = renderHook(() => useApiRequest<string>('https://sister.example/api'));
  const older = await ask(() => result.current.get('/one'));
  const newer = await ask(() => result.current.post('/two', { data: 2 }));
  expect(newer).toMatchObject({
    address: 'https://sister.example/api/two',
    init: { method: 'POST', body: '{"data":2}' },
  });
  await newer.answer({ error: null, data: 'new' });
  expect(result.current).toMatchObject({ data: 'new', fetching: true });
  await older.answer({ error: null, data: 'old' });
  expect(result.current).toMatchObject({ data: 'new', fetching: false });
});
