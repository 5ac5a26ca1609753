import { pause } from '@/basics/clock';
import { connect } from '../../../../backend/connect';
import { isFiltered } from '../listQuery';
import { createCatalogueList, newList } from './catalogueList';
import { sourceOf } from './listSource';

const backend = connect();
const FURNITURE = sourceOf({ itemDetail: { data: { url_key: 'furniture' } } });
const SOFA = sourceOf({ itemDetail: { data: { url_key: 'furniture/sofa.html' } } });
const SHOP = '/api/domvela';
const LIST = `${SHOP}/product/v2`;

function openList() {
  let shownList = newList;
  const list = createCatalogueList((newest) => {
    shownList = newest;
  });
  return {
    list,
    shownList: () => shownList,
    names: () => shownList.entries.map(({ name }) => name),
  };
}

const requestsTo = async (path: string) =>
  (await backend.requests()).filter((request) => request.path.startsWith(path));

beforeEach(() => backend.reset());

test('a category loads page by page until its end', async () => {
  const { list, shownList, names } = openList();
  await list.open(FURNITURE);
  const { total } = shownList();
  expect(names()).toHaveLength(48);
  while (names().length < total) await list.more();
  expect(new Set(names()).size).toBe(total);
  await list.more();
  const pages = await requestsTo(`${LIST}/category/furniture.html`);
  expect(pages.map(({ query }) => query.from)).toEqual(['0', '48', '96']);
});

test('a list without a total ends with a page that isn’t full', async () => {
  const { list, names } = openList();
  const products = (from: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({ name: `Sofa ${from + index}` }));
  await backend.rule({ path: LIST, times: 1, body: { data: { products: products(1, 48) } } });
  await backend.rule({ path: LIST, times: 1, body: { data: { products: products(49, 2) } } });
  await list.open(FURNITURE);
  await list.more();
  await list.more();
  expect(names()).toEqual(products(1, 50).map(({ name }) => name));
});

test('a search by keyword sends every key of the query, in order', async () => {
  const { list, shownList } = openList();
  await list.open(
    sourceOf({ itemDetail: { data: { url_key: 'jual/sofa', boostEmarsys: 7 }, search: 'sofa' } }),
  );
  expect(shownList()).toMatchObject({ detail: null, error: '', fetchingDetail: false });
  const [request] = await requestsTo(`${LIST}/keyword/sofa`);
  expect(new URLSearchParams(request?.query).toString()).toBe(
    'from=0&size=48&sort=matching&brands=&variant_attributes=&minprice=&maxprice=&express_courier=&delivery_method=&storeCode=&labels=&keyword=sofa&isRuleBased=false&categoryId=&boost=7',
  );
});

test('a search by keyword doesn’t wait for a category', async () => {
  const { list, shownList, names } = openList();
  await backend.rule({ path: `${SHOP}/category/detail`, times: 1, delayMs: 500 });
  const slowLoad = list.open(sourceOf({ itemDetail: { search: 'a' } }));
  while (!names().length) await pause(10);
  expect(shownList().fetchingDetail).toBe(false);
  await list.more();
  expect(names()).toHaveLength(96);
  await slowLoad;
});

test('a search in a category finds only its products', async () => {
  const { list, names } = openList();
  const data = { url_key: 'furniture/sofa.html' };
  await list.open(sourceOf({ itemDetail: { data, search: 'kayura' } }));
  expect(names()).not.toEqual([]);
  expect(names().filter((name) => !/^Kayura \w+ Sofa/.test(name))).toEqual([]);
});

test('only the newest answer is shown', async () => {
  const { list, shownList, names } = openList();
  await list.open(SOFA);
  const { handler } = shownList();
  await backend.rule({ path: LIST, times: 1, delayMs: 40 });
  const slowLoad = list.setHandler({ ...handler, sortType: 'alfabetAsc' });
  await list.setHandler({ ...handler, sortType: 'alfabetDesc' });
  const descendingNames = names();
  await slowLoad;
  expect(names()).toEqual(descendingNames);
  expect(shownList().handler.sortType).toBe('alfabetDesc');

  // Another category starts with the first query; answers for the old one are ignored.
  await backend.rule({ path: LIST, times: 1, delayMs: 40 });
  const lateLoad = list.setHandler({ ...handler, minPrice: '1' });
  await list.open(FURNITURE);
  await lateLoad;
  expect(isFiltered(shownList().handler)).toBe(false);
  expect(shownList().detail?.name).toBe('Furnitur');
  expect(names()).toHaveLength(48);
});

test('a page that failed to load is requested again in its place', async () => {
  const { list, shownList, names } = openList();
  await list.open(FURNITURE);
  await backend.rule({ path: LIST, times: 2, drop: true });
  await list.more();
  expect(shownList().error).toBe('Terjadi kesalahan koneksi');
  await list.more();
  expect(names()).toHaveLength(48);
  await list.retry();
  expect(new Set(names()).size).toBe(96);
  expect(shownList().error).toBe('');

  await list.refresh();
  expect(names()).toHaveLength(48);
});

test('a category whose request failed is requested again', async () => {
  const { list, shownList, names } = openList();
  await backend.rule({ path: `${SHOP}/category/detail`, times: 1, status: 500 });
  await list.open(SOFA);
  expect(shownList()).toMatchObject({ entries: [], error: 'Terjadi kesalahan koneksi' });
  await list.retry();
  expect(names()).not.toEqual([]);
});

test.each([[null], [{}], [[]]])('an empty answer, written as %j, is no failure', async (data) => {
  const { list, shownList } = openList();
  const emptyList = { entries: [], error: '', fetchingDetail: false, fetching: false };
  await backend.rule({ path: `${SHOP}/category/detail`, times: 1, body: { data } });
  await list.open(SOFA);
  expect(shownList()).toMatchObject(emptyList);
  await backend.rule({ path: LIST, times: 1, body: { data } });
  await list.open(SOFA);
  expect(shownList()).toMatchObject(emptyList);
});

test('products are requested by the key that the back end now has for a category', async () => {
  const { list } = openList();
  const other = { url_key: 'furniture/kursi-santai.html', category_id: '1', is_rule_based: '0' };
  await backend.rule({ path: `${SHOP}/category/detail`, body: { data: other } });
  await list.open(SOFA);
  expect(await requestsTo(`${LIST}/category/furniture/kursi-santai.html`)).toHaveLength(1);
});
