import { retryNow } from '@/http/nextTry';
import { appFocus } from '@/http/screenFocus';
import { connect } from '../../../../backend/connect';
import { initialStates, type ProductPageRecord, reducer } from './productRecord';
import { createProductRequests } from './productRequests';

const NOW = new Date('2026-01-05T03:00:00Z');
const backend = connect(() => NOW);

const SOFA = 'kayura-alva-sofa-3-dudukan.html';

function openPage() {
  let record: ProductPageRecord = initialStates;
  const requests = createProductRequests({
    dispatch: (action) => {
      record = reducer(record, action);
    },
    storeCode: () => '',
  });
  return { requests, record: () => record };
}

beforeEach(() => backend.reset());

test('a product is stored with the server’s time', async () => {
  const { requests, record } = openPage();
  const request = requests.getProductDetail(SOFA);
  expect(record()).toMatchObject({ fetching: true, payload: null });
  await request;
  expect(record()).toMatchObject({
    fetching: false,
    payload: { url_key: SOFA },
    headerDate: NOW.getTime(),
  });
  await requests.getProductDetail('tidak-ada');
  expect(record()).toMatchObject({ err: 'Produk tidak ditemukan', payload: { url_key: SOFA } });
});

test('the stock of another variant never shows, nor any answer after the page closed', async () => {
  const { requests, record } = openPage();
  await backend.rule({ path: '/api/domvela/stock/10000001', delayMs: 30 });
  const lateAnswer = requests.getProductStock('10000001');
  await requests.getProductStock('10000101');
  const { stock } = record();
  expect(stock?.global_stock_qty).toBeGreaterThan(0);
  await lateAnswer;
  expect(record().stock).toBe(stock);

  await backend.rule({ path: '/api/domvela/stock/10000201', drop: true });
  await requests.getProductStock('10000201');
  expect(record().stock).toBeNull();

  const nextAnswer = requests.getProductStock('10000001');
  requests.initProductDetailPage();
  await nextAnswer;
  expect(record()).toEqual(initialStates);
});

test('each kind of request fails on its own, with a value that the page can handle', async () => {
  const { requests, record } = openPage();
  const leave = requests.follow(appFocus);
  await backend.rule({ path: '/api/domvela/', drop: true });
  await Promise.all([
    requests.getMaxStock('10000001', '7004'),
    requests.getProductCanDelivery('10000001', '7004', 1),
    requests.getVoucherRemaining('HEMAT50'),
  ]);
  expect(record()).toEqual({
    ...initialStates,
    maxStock: { max_qty: false },
    canDelivery: null,
    missing: ['maxStock', 'canDelivery', 'voucherRemaining'],
    err: 'Terjadi kesalahan koneksi',
    voucherRemainingErr: 'Terjadi kesalahan koneksi',
  });

  await backend.reset();
  const before = record();
  retryNow();
  expect(record()).toBe(before);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(record()).toMatchObject({
    maxStock: { max_stock: expect.any(Number) },
    canDelivery: { can_delivery: true },
    remainingVoucher: { remaining: 60 },
    missing: [],
  });
  leave();
});

test('fields that the answers on stock and delivery lack are no failure', async () => {
  const answer = (path: string, data: object) =>
    backend.rule({ path: `/api/domvela/${path}`, times: 1, body: { error: null, data } });
  const { requests, record } = openPage();
  await answer('stock/max', { max_stock: '3' });
  await answer('delivery', { can_pickup: 1 });
  await requests.getMaxStock('10000001', '7004');
  await requests.getProductCanDelivery('10000001', '7004', 1);
  expect(record()).toMatchObject({ maxStock: { max_stock: 3 }, canDelivery: { can_pickup: true } });
  expect(record().err).toBeNull();

  await answer('stock/max', {});
  await requests.getMaxStock('10000001', '7004');
  expect(record().maxStock).toEqual({ max_qty: false });
});
