import AppConfig from '@/config/AppConfig';
import { network } from '@/platform/network';
import { requests } from '@/shop/requests';
import type { ApiResponse } from '@/types/api';
import { anything } from '@/types/readers';
import { connect } from '../../backend/connect';
import { fillPath, get, post } from './define';
import { onSessionExpired, SESSION_EXPIRED } from './expiredSession';
import { hintIfLost } from './hintIfLost';
import { CONNECTION_FAILURE, failureText, succeeded } from './outcome';
import { authorization, joinAddress, roots, send } from './send';
import { forgetToken, keepToken, trustToken } from './token';

const backend = connect();
const sofa = get(() => anything)<[urlKey: string]>('/product/:url_key');

test.each([
  ['/product/:url_key', ['sofa/3 dudukan & meja?'], '/product/sofa/3%20dudukan%20%26%20meja%3F', 0],
  ['/search/:keyword', ['rak \ud83d'], '/search/rak%20', 0],
  ['/search/:keyword', ['rak 40/60?'], '/search/rak%2040%2F60%3F', 0],
  ['/list?brands&sort=new&from', [['ANI', 'B#C'], 0], '/list?brands=ANI,B%23C&sort=new&from=0', 0],
  ['/list/:key?from&size', ['a', undefined, ''], '/list/a?size=', 0],
  ['/list?from', [undefined], '/list', 0],
  ['/list/:key?*', ['a', { from: 0, sort: '', page: undefined }], '/list/a?from=0&sort=', 0],
  ['/cart/:id/items', ['C:1', { sku: 'X' }], '/cart/C:1/items', 1],
])('%s is filled in the order of its names', (path, values, expectedPath, restCount) => {
  const { path: address, rest } = fillPath(path, values);
  expect([address, rest.length]).toEqual([expectedPath, restCount]);
});

test.each([
  ['https://a.example/api/', '/cart', 'https://a.example/api/cart'],
  ['https://a.example/api', 'cart', 'https://a.example/api/cart'],
  ['https://a.example/api', 'https://b.example/x', 'https://b.example/x'],
])('%s and %s make %s', (root, path, address) => {
  expect(joinAddress(root, path)).toBe(address);
});

describe('the access token', () => {
  beforeAll(() => keepToken('secret'));
  afterAll(forgetToken);
  const { origin } = new URL(roots.api);

  test.each([
    ['the shop', joinAddress(roots.api, '/cart'), true],
    ['the reviews', joinAddress(roots.review, '/tags'), true],
    ['a sister shop', joinAddress(AppConfig.pravoUrl, '/cart'), true],
    ['the crash service', joinAddress(roots.crash, '/x'), false],
    ['another path of the same host', `${origin}/m/page`, false],
    ['a host that begins alike', `${origin}.evil.example/api/domvela/cart`, false],
    ['a path that begins alike', `${roots.api.replace(/\/$/, '')}-evil/cart`, false],
    ['a way up and out of the root', joinAddress(roots.api, '../../m/page'), false],
    ['another host', 'https://evil.example/?x=/api/domvela/', false],
  ])('goes to %s: %s', (_, address, isSent) => {
    expect(authorization(address, 'secret')).toEqual(
      isSent ? { authorization: 'Bearer secret' } : {},
    );
  });

  test('is sent only with requests that ask for it', async () => {
    await send(sofa, 'a');
    await send({ ...sofa, token: 'optional' }, 'b');
    const sentTokens = (await backend.requests())
      .slice(-2)
      .map(({ headers }) => headers.authorization);
    expect(sentTokens).toEqual([undefined, 'Bearer secret']);
  });
});

test('an expired sign-in is reported, unless a new one has taken its place meanwhile', async () => {
  const listener = jest.fn();
  const stop = onSessionExpired(listener);
  trustToken('expired');
  await send(requests.getProfile);
  await new Promise((resolve) => setTimeout(resolve));
  expect(listener).toHaveBeenCalledTimes(1);

  await backend.rule({ path: '/api/domvela/customer/profile', delayMs: 50, times: 1 });
  const lateAnswer = send(requests.getProfile);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await keepToken('new');
  await lateAnswer;
  await new Promise((resolve) => setTimeout(resolve));
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
  await forgetToken();
});

test.each([
  ['data is requested', () => send(requests.getProfile)],
  [
    'the heart that led to the sign-in is sent',
    () => send(requests.changeWishlist, { method: 'add', sku: '10000001' }),
  ],
])('while a part of the back end doesn’t know a new sign-in yet, %s again', async (_, ask) => {
  const listener = jest.fn();
  const stop = onSessionExpired(listener);
  await backend.patch({ sessions: { fresh: 1001 } });
  await keepToken('fresh');
  const before = (await backend.requests()).length;
  await backend.rule({ path: '/', times: 1, body: { error: true, message: SESSION_EXPIRED } });
  expect(await ask()).toMatchObject({ ok: true, data: { error: null } });
  expect(await backend.requests()).toHaveLength(before + 2);
  expect(listener).not.toHaveBeenCalled();
  stop();
  await forgetToken();
});

const body = (data: unknown) => ({ ok: true, data }) as ApiResponse;

test.each([
  [{ error: null, errors: [], data: 1 }, null],
  [{ error: false, message: 'Berhasil' }, null],
  [null, null],
  [{ error: true, message: 'Stok habis' }, 'Stok habis'],
  [{ error: { code: 200, message: 'Keranjang penuh' } }, 'Keranjang penuh'],
  [{ errors: { message: 'Kode salah' }, message: '' }, 'Kode salah'],
  [{ error: 'Habis', message: { text: 'no text' } }, 'Habis'],
  [{ error: [{ field: 'email' }] }, CONNECTION_FAILURE],
])('the body %j is refused with: %s', (data, text) => {
  const isRefused = !succeeded(body(data));
  expect(isRefused ? failureText(body(data)) : null).toBe(text);
});

test.each([
  ['no connection', { drop: true }, 'NETWORK_ERROR', null],
  ['an error of the server', { status: 502, body: 'x' }, 'SERVER_ERROR', 502],
  ['a gateway that has waited in vain', { status: 504, body: 'x' }, 'SERVER_ERROR', 504],
  ['an unknown page', { status: 404, body: {} }, 'CLIENT_ERROR', 404],
])('%s fails', async (_, rule, problem, status) => {
  await backend.rule({ path: '/', times: 1, ...rule });
  const response = await send(post(() => anything)<[x: object]>('/cart/minicart'), {});
  expect(response).toMatchObject({ ok: false, problem, status });
});

test.each([
  ['is offline from the start', false, false, /koneksi$/],
  ['loses its connection before the answer', true, false, /Periksa email Anda$/],
  ['is online again before the answer', false, true, /Periksa email Anda$/],
])(
  'a failed change tells whether it may have been made: the phone %s',
  async (_, wasOnline, isOnlineAfter, text) => {
    const isOnline = jest.spyOn(network, 'isOnline').mockReturnValue(wasOnline);
    const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
      isOnline.mockReturnValue(isOnlineAfter);
      throw new TypeError('Failed to fetch');
    });
    const change = hintIfLost('Periksa email Anda', () => send(requests.verifyEmail));
    expect(failureText(await change)).toMatch(text);
    fetch.mockRestore();
    isOnline.mockRestore();
  },
);

test.each([
  [429, { message: 'Too Many Requests' }, 'Layanan kami sedang sibuk'],
  [503, undefined, 'Layanan kami sedang sibuk'],
  [429, { error: true, message: 'Tunggu 5 menit untuk kode baru' }, 'Tunggu 5 menit'],
  [502, { message: 'Bad Gateway' }, CONNECTION_FAILURE],
  [400, { message: 'Card is expired' }, 'Card is expired'],
])('status %i with the body %j is told in words for shoppers', async (status, answerBody, text) => {
  await backend.rule({ path: '/', times: 1, status, body: answerBody });
  expect(failureText(await send(sofa, 'a'))).toMatch(text);
});

test.each(['../../m/page', 'a/../../b', 'a/.', '..'])(
  '%s leads to no other address',
  async (path) => {
    const before = (await backend.requests()).length;
    expect(await send(sofa, path)).toMatchObject({ ok: false, status: 404 });
    expect(await backend.requests()).toHaveLength(before);
  },
);

test.each([
  [200, '<html>Wi-Fi</html>', 'NETWORK_ERROR'],
  [200, '"Wi-Fi"', 'NETWORK_ERROR'],
  [502, '<html>Wi-Fi</html>', 'SERVER_ERROR'],
])('with status %i %s, such as a hotspot’s, is no answer', async (status, text, problem) => {
  const originalFetch = globalThis.fetch;
  globalThis.fetch = async () => new Response(text, { status });
  expect(await send(sofa, 'a')).toMatchObject({ ok: false, problem });
  globalThis.fetch = originalFetch;
});
