import { connect } from '../../../../../backend/connect';
import { indexNames, queryOf } from '../searchQuery';
import { createSearchList, newSearch, type SearchList } from './searchList';

const backend = connect();
beforeEach(() => backend.reset());

function open() {
  let shownList: SearchList = newSearch;
  const actions = createSearchList((list) => {
    shownList = list;
  });
  return { actions, list: () => shownList };
}

const SERVICE = { path: '/search' };

test('pages follow one another; a failed one is requested again', async () => {
  const { actions, list } = open();
  await actions.search(queryOf('furnitur'));
  const { total, entries: hits } = list();
  expect(hits.length).toBeLessThan(total);
  await backend.rule({ ...SERVICE, times: 1, status: 500 });
  await actions.more();
  expect(list()).toMatchObject({ error: expect.stringMatching(/./), entries: hits });
  while (!list().isComplete) await actions.more();
  const skus = list().entries.map(({ sku }) => sku);
  expect(skus).toHaveLength(total);
  expect(new Set(skus).size).toBe(total);
  expect(list()).toMatchObject({ error: '', fetching: false });
  expect(list().entries[hits.length]?.position).toBe(hits.length + 1);
});

test('only the newest query counts, also when it is answered first', async () => {
  const { actions, list } = open();
  await backend.rule({ ...SERVICE, times: 1, delayMs: 40 });
  const lateSearch = actions.search(queryOf('sofa'));
  await actions.search({ ...queryOf('lampu'), indexName: indexNames.highestPrice });
  await lateSearch;
  const prices = list().entries.map(({ selling_price = 0 }) => selling_price);
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
  expect(list().entries[0]).toMatchObject({ name: /lampu/i, index: indexNames.highestPrice });
});

test('banners stay until a rule brings others', async () => {
  const { actions, list } = open();
  await actions.search(queryOf('sofa'));
  expect(list().banners).toHaveLength(2);
  await actions.search(queryOf('kursi'));
  expect(list().banners).toHaveLength(2);
  await actions.search(queryOf('lampu'));
  expect(list().banners).toHaveLength(1);
});
