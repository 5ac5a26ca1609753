import { createCatalogueList } from '@/components/catalogue/list/catalogueList';
import { createPages, noPages, type Pages } from '@/http/pagination';
import { send } from '@/http/send';
import { requests } from '@/shop/requests';
import AuthActions from '@/store/auth';
import OrderActions from '@/store/order';
import { PromoTimeSlot } from '@/types/campaign';
import { read } from '@/types/readers';
import { createTestStore } from '../../../scripts/test/appStore';
import { type CampaignEntry, campaignPages } from './campaignPages';
import { cellSizeOf } from './partProps';
import { openSlotOf, vouchersOf } from './products/timeSlots';
import { closingList, linkOf } from './promo/campaignLink';
import { isNewCustomer } from './promo/isNewCustomer';
import { welcomeBuyer, welcomeOf } from './route/marketplace';
import { routePages } from './route/routePages';
import { rowsOf } from './rows';

const { backend, store, ask, until } = createTestStore();
const CAMPAIGN = '/api/domvela/zimo/campaign/active';

beforeEach(() => backend.reset());

const signIn = () =>
  ask(
    AuthActions.authRequest({ email: 'rina@example.test', password: 'rumahku123' }),
    ({ auth }) => !auth.fetching && auth.user,
  );

const requestsTo = async (path: string) =>
  (await backend.requests()).filter((request) => request.path.includes(path));

function open(source: ReturnType<typeof campaignPages>) {
  let shownPages: Pages<CampaignEntry> = noPages;
  const pages = createPages(source, (newPages) => {
    shownPages = newPages;
  });
  return {
    pages,
    shownPages: () => shownPages,
    keys: () => shownPages.entries.map(({ key }) => key),
  };
}

test('a campaign loads page by page, and a page that failed is requested again', async () => {
  const { pages, shownPages, keys } = open(
    campaignPages(linkOf({ path: 'flash-sale' }), () => true),
  );
  await pages.more();
  const firstKeys = keys();
  await backend.rule({ path: CAMPAIGN, times: 1, status: 500 });
  await pages.more();
  expect(shownPages()).toMatchObject({ isComplete: false, error: expect.stringMatching(/./) });
  while (!shownPages().isComplete) await pages.more();
  expect(keys().slice(0, firstKeys.length)).toEqual(firstKeys);
  const campaignRequests = await requestsTo(CAMPAIGN);
  expect(campaignRequests.map(({ query }) => query.offset)).toEqual(['0', '1', '1', '2']);

  // After a refresh every part has a new key, so that it is mounted anew.
  await pages.refresh();
  expect(keys()).toHaveLength(firstKeys.length);
  expect(firstKeys).not.toContain(keys()[0]);
});

test.each([
  [{ path: 'klom' }, 'NWK', 'domvela'],
  [{ itemDetail: { data: { url_key: 'klom' } } }, 'NWK', 'domvela'],
  [{ itemDetail: { data: { url_key: 'corven', company_code: 'CORVEN' } } }, 'UVR', 'mondavio'],
])('the campaign for %j is requested from the company %s', async (params, code, name) => {
  await open(campaignPages(linkOf(params), () => false)).pages.more();
  const [request] = await requestsTo(CAMPAIGN);
  expect(request?.query).toMatchObject({ company_code: code, is_customer_new: 'false' });
  expect(request?.headers).toMatchObject({
    'x-company-name': name,
    'user-platform': 'android',
    'content-type': 'application/json',
  });
});

test('a customer with orders gets no page of the campaign for new ones', async () => {
  await signIn();
  const { pages } = open(campaignPages(linkOf({ path: 'flash-sale' }), () => isNewCustomer(store)));
  await pages.more();
  store.dispatch(OrderActions.orderListRequest());
  await pages.more();
  const campaignRequests = await requestsTo(CAMPAIGN);
  expect(campaignRequests.map(({ query }) => query.is_customer_new)).toEqual(['false', 'false']);
});

test('where the back end says whether a customer is new, their orders are not requested', async () => {
  const customer = { customer_id: 7, is_customer_new: 'false' };
  const data = { access_token: 'x', customer };
  await backend.rule({ path: '/api/domvela/customer/login', body: { error: null, data } });
  await signIn();
  expect(isNewCustomer(store)).toBe('false');
});

test('a campaign asks for the products of its category and brand, without a keyword', async () => {
  const template = { product_category: true, product_category_url_key: 'dapur', brand_id: 12 };
  const source = closingList(linkOf({ path: 'flash-sale' }), template, 1);
  if (source) await createCatalogueList(() => {}).open(source);
  const [request] = await requestsTo('/product/v2/category/dapur');
  expect(request?.query).toMatchObject({ from: '0', brands: '12', sort: 'matching' });
  expect(request?.query).not.toHaveProperty('keyword');
  expect(request?.query).not.toHaveProperty('delivery_method');
  expect(closingList(linkOf(), { ...template, product_category_url_key: '' }, 1)).toBeNull();
});

test('a route key leads to a whole campaign, also at a sister company', async () => {
  const { pages, shownPages } = open(
    routePages({ data: { url_key: 'flash-sale', company_code: 'NWK' } }),
  );
  await pages.more();
  expect(shownPages()).toMatchObject({ isComplete: true, error: '' });
  expect(shownPages().entries.length).toBeGreaterThan(6);
  const sisterDetail = { url_key: 'lain', company_code: 'ZBT' };
  await open(routePages({ url_key: 'flash-sale', data: sisterDetail })).pages.more();
  expect((await requestsTo('/orv/')).map(({ path }) => path)).toEqual([
    expect.stringContaining('/orv/routes/flash-sale'),
    expect.stringContaining('/orv/zimo/campaign/active/'),
  ]);
});

test('a campaign shows even if its route has only an id, and it has only a background', async () => {
  const template = [{ background: 'a1b2c3' }];
  await backend.rule({ path: '/api/domvela/routes/', body: { data: { reference_id: 7 } } });
  await backend.rule({ path: `${CAMPAIGN}/7`, body: { data: { template } } });
  const { pages, shownPages } = open(routePages({ data: { url_key: 'latar' } }));
  await pages.more();
  expect(shownPages()).toMatchObject({ error: '', entries: [{ template: template[0] }] });
});

test.each([
  [{ drop: true }, false],
  [{ status: 503 }, false],
  [{ body: { data: 'promo' } }, false],
  [{ body: { data: [] } }, true],
  [{ body: { data: { template: [{ url: 'kosong' }] } } }, true],
  [{ status: 404 }, true],
])('after %j the promotion counts as over: %s', async (answer, isOver) => {
  await backend.rule({ path: CAMPAIGN, ...answer });
  const { pages, shownPages } = open(campaignPages(linkOf({ path: 'flash-sale' }), () => true));
  await pages.more();
  expect(shownPages()).toMatchObject({ isRefused: isOver, error: expect.stringMatching(/./) });
});

test('a marketplace order signs the customer out and its buyer in, if the back end knows it', async () => {
  const welcome = (order: string, autoLogin: number, isHere = true) =>
    welcomeBuyer(
      { order, autoLogin, marketplace: 'Pasar' },
      send(requests.getVerifyMarketplaceAcquisition, order),
      store.dispatch,
      () => isHere,
    );
  await signIn();
  await welcome('karangan', 0);
  await welcome('MP-1002', 0, false);
  expect(store.getState().auth).toMatchObject({ fetching: false, user: { customer_id: 1001 } });

  await welcome('MP-1002', 0);
  await until(({ auth }) => auth.user?.customer_id === 1002);

  await welcome('MP-1003', 1);
  await until(({ auth }) => !auth.fetching && !auth.user);
  expect(await requestsTo('/login/token')).toHaveLength(1);
  expect(welcomeOf({ order: '', marketplace: '', autoLogin: '0' })).toBe('marketplace-mondavers');
});

const part = (type?: number | string, total?: number, content: unknown = { a: 1 }) => ({
  component: 'image',
  type,
  total,
  current_schedule: content,
});

test.each([
  [3, undefined, 300],
  [4, undefined, 300],
  [6, 3, 200],
  [6, undefined, 600],
  [0, 3, 600],
  ['3 kolom', undefined, 300],
  [undefined, undefined, 600],
])('layout %j of %j parts is %d wide', (type, total, width) => {
  expect(cellSizeOf(part(type, total), 600)).toEqual({ width, height: 300 });
});

test('narrow parts stand beside each other, and those without content take no room', () => {
  const parts = [part(3), part(1, 0, []), part(3), part(3), part(1), part(6, 3), part(6, 3)];
  const pair = part(3, 0, [{}, {}]);
  const wideParts = [pair, pair, { ...part(3), component: 'product' }];
  const rows = rowsOf(
    [...parts, ...wideParts].map((each, index) => ({ key: `${index}`, part: each })),
    600,
  );
  expect(rows.map(({ entries }) => entries.map(({ key }) => key).join())).toEqual([
    '0,2',
    '3',
    '4',
    '5,6',
    '7',
    '8',
    '9',
  ]);
  expect(rows[2]?.top).toBe(600);
});

test('a voucher is for the product at the same index of its list', () => {
  const voucher = (voucher_code: string) => ({ title: '', voucher_code });
  const product = { name: 'Sofa', url_key: 'sofa', variants: [] };
  const slot = read(PromoTimeSlot, {
    vouchers: [voucher('A'), null, voucher('C')],
    products: [null, product, product],
  });
  const pairs = slot && vouchersOf(slot).map((pair) => [pair.voucher.voucher_code, pair.product]);
  expect(pairs).toEqual([
    ['A', undefined],
    ['C', expect.objectContaining(product)],
  ]);
});

test.each([
  [[0, 10, 10], 2],
  [[-1, 0], 0],
])('of the slots %j number %d is open', (statuses, index) => {
  const slots = statuses.map((status) => ({
    start_time: '',
    end_time: '',
    status,
    vouchers: [],
    products: [],
  }));
  expect(openSlotOf(slots)).toBe(index);
});
