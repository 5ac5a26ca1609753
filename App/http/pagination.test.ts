import type { ApiResponse } from '@/types/api';
import { list, text } from '@/types/readers';
import { connect } from '../../backend/connect';
import { get } from './define';
import { retryNow } from './nextTry';
import { noAnswer, successWith } from './outcome';
import { createPages, noPages, type Pages } from './pagination';
import { appFocus } from './screenFocus';
import { send } from './send';
import { invalidateTags } from './tags';

const PAGE_SIZE = 2;
const reportChange = () => {
  invalidateTags(['deals']);
  return new Promise((resolve) => setTimeout(resolve, 60));
};
const news = get(() => list(text))<[from: number]>('/news?from');

test('a list is loaded page by page, and stays when one of them fails or is late', async () => {
  const backend = connect();
  const entries = ['a', 'b', 'c', 'd', 'e'];
  let shownPages: Pages<string> = noPages;
  const pages = createPages(
    {
      ask: (_, from) => send(news, from),
      entriesOf: (answer) => answer,
      keyOf: (entry) => entry,
    },
    (pages) => {
      shownPages = pages;
    },
  );
  const answerWith = (from: number, rule = {}) => {
    const data = entries.slice(from, from + PAGE_SIZE);
    return backend.rule({
      path: '/api/domvela/news',
      times: 1,
      body: { error: null, data },
      ...rule,
    });
  };

  await answerWith(0);
  await pages.more();
  await backend.rule({ path: '/api/domvela/news', times: 1, status: 500 });
  await pages.more();
  expect(shownPages).toMatchObject({ entries: ['a', 'b'], error: 'Terjadi kesalahan koneksi' });

  // The failed page is requested again, but answered only after a refresh: too late to count.
  await answerWith(2, { delayMs: 50 });
  const latePage = pages.more();
  await new Promise((resolve) => setTimeout(resolve, 10));
  await answerWith(0);
  await pages.refresh();
  await latePage;
  expect(shownPages).toMatchObject({ entries: ['a', 'b'], error: '', fetching: false });

  await backend.rule({ path: '/api/domvela/news', times: 1, status: 500 });
  expect(await pages.refresh()).toBe('Terjadi kesalahan koneksi');
  expect(shownPages).toMatchObject({ entries: ['a', 'b'], error: '', fetching: false });

  // An entry that was added at the top has shifted another one into the next page.
  await answerWith(1);
  await pages.more();
  await answerWith(3);
  await pages.more();
  await answerWith(5);
  await pages.more();
  expect(shownPages).toMatchObject({ entries, isComplete: true });
});

test('a list that knows its end asks for nothing after its last page', async () => {
  const backend = connect();
  await backend.rule({ path: '/', body: { error: null, data: ['a', 'b'] } });
  const pages = createPages(
    {
      ask: () => send(news, 0),
      entriesOf: (answer) => answer,
      keyOf: (entry) => entry,
      isLast: (_, count, pages) => count === PAGE_SIZE && pages === 1,
    },
    () => {},
  );
  await pages.more();
  await pages.more();
  expect(await backend.requests()).toHaveLength(1);
});

test('the next page waits while a changed list is loaded again, and misses no entry', async () => {
  let entries = ['a', 'b', 'c', 'd', 'e'];
  let shownPages: Pages<string> = noPages;
  const pages = createPages(
    {
      ask: async (_, from) => successWith(entries.slice(from, from + PAGE_SIZE), ['deals']),
      entriesOf: (answer) => answer,
      keyOf: (entry) => entry,
    },
    (pages) => {
      shownPages = pages;
    },
  );
  const stop = pages.follow(appFocus);
  await pages.more();
  entries = ['b', 'c', 'd', 'e'];
  const changeReport = reportChange();
  pages.more();
  await changeReport;
  stop();
  expect(shownPages).toMatchObject({ entries, fetching: false });
});

test('a changed list is loaded, though the pull-downs before and after the change have failed', async () => {
  const pendingAnswers: ((response: ApiResponse<string[]>) => void)[] = [];
  let shownPages: Pages<string> = noPages;
  const pages = createPages(
    {
      ask: () => new Promise<ApiResponse<string[]>>((answer) => pendingAnswers.push(answer)),
      entriesOf: (answer) => answer,
    },
    (pages) => {
      shownPages = pages;
    },
  );
  const answer = async (turn: number, response: ApiResponse<string[]>) => {
    pendingAnswers[turn]?.(response);
    await new Promise(setImmediate);
  };
  const stop = pages.follow(appFocus);
  pages.more();
  await answer(0, successWith(['old'], ['deals']));
  pages.refresh();
  await reportChange();
  const pull = pages.refresh();
  await answer(3, noAnswer);
  expect(await pull).toEqual(expect.any(String));
  // This page was requested before the change.
  await answer(1, successWith(['older']));
  expect(shownPages).toMatchObject({ entries: ['old'], error: '', fetching: false });
  retryNow();
  await answer(4, successWith(['new']));
  expect(shownPages).toMatchObject({ entries: ['new'], fetching: false });
  stop();
});

/** A list at the back end, requested by offset or by page number, and the app's full copy. */
async function longList(length: number, isByPage: boolean) {
  const storedEntries = Array.from({ length }, (_, id) => ({ id }));
  const requestedPages: number[] = [];
  let shownPages: Pages<{ id: number }> = noPages;
  const pages = createPages(
    {
      ask: async (page, from) => {
        requestedPages.push(page);
        const start = isByPage ? page * PAGE_SIZE : from;
        return successWith(structuredClone(storedEntries.slice(start, start + PAGE_SIZE)), [
          'deals',
        ]);
      },
      entriesOf: (answer: { id: number }[] | null | undefined) => answer,
      keyOf: ({ id }) => `entry ${id}`,
    },
    (now) => {
      shownPages = now;
    },
  );
  const stop = pages.follow(appFocus);
  while (!shownPages.isComplete) await pages.more();
  const take = () => requestedPages.splice(0).sort((one, other) => one - other);
  take();
  return { pages, storedEntries, take, stop, ids: () => shownPages.entries.map(({ id }) => id) };
}

test.each([
  ['entries', false],
  ['pages', true],
])(
  'a list of many %s is loaded again where the shopper is, and nothing there moves',
  async (_, isByPage) => {
    const { pages, storedEntries, take, stop, ids } = await longList(20, isByPage);
    const before = ids();
    pages.reportVisible({ first: 10, last: 11 });
    storedEntries.splice(3, 1);
    storedEntries.unshift({ id: 100 }, { id: 101 });
    await reportChange();
    expect(take()).toEqual([4, 5, 6]);
    expect(ids()).toEqual(before);

    const removedIds = storedEntries.splice(11, 2).map(({ id }) => id);
    await reportChange();
    expect(ids()).toEqual(before.filter((id) => !removedIds.includes(id)));

    // Scrolling through the list shows it as it is at the back end.
    for (let place = ids().length; place >= 0; place -= 1) {
      pages.reportVisible({ first: place, last: place });
      await new Promise(setImmediate);
    }
    while (take().length) await pages.more();
    expect(ids()).toEqual(storedEntries.map(({ id }) => id));
    stop();
  },
);

test.each([
  ['was empty when it was opened', 0],
  ['the shopper has emptied', 3],
])('a list that %s fills once there is something', async (_, length) => {
  const { pages, storedEntries, stop, ids } = await longList(length, false);
  if (length) pages.reportVisible({ first: length - 1, last: length - 1 });
  storedEntries.length = 0;
  await reportChange();
  expect(ids()).toEqual([]);
  storedEntries.push({ id: 7 });
  await reportChange();
  expect(ids()).toEqual([7]);
  stop();
});

test('an entry that the shopper removes goes at once, and is back in its place if the removal fails', async () => {
  const { pages, stop, ids } = await longList(4, false);
  const [putBack, drop] = [pages.takeAway({ id: 1 }), pages.takeAway({ id: 2 })];
  expect(ids()).toEqual([0, 3]);
  putBack(false);
  drop(true);
  expect(ids()).toEqual([0, 1, 3]);
  stop();
});

test('another list begins with its first page, also when that has to be requested twice', async () => {
  const requestedPages: number[] = [];
  const source = (failingRequest?: number) => ({
    ask: async (page: number) =>
      requestedPages.push(page) === failingRequest ? noAnswer : successWith([`entry ${page}`]),
    entriesOf: (answer?: string[] | null) => answer,
  });
  const pages = createPages(source(), () => {});
  await pages.more();
  await pages.more();
  await pages.restart(source(3));
  await pages.more();
  expect(requestedPages).toEqual([0, 1, 0, 0]);
});

test('an empty list shows that it is loaded anew, and that this has failed', async () => {
  let answer: ApiResponse<string[]> = successWith([]);
  const shownStates: Pages<string>[] = [];
  const pages = createPages({ ask: async () => answer, entriesOf: (entries) => entries }, (each) =>
    shownStates.push(each),
  );
  await pages.more();
  expect(shownStates.at(-1)).toMatchObject({ isComplete: true, fetching: false });
  answer = noAnswer;
  const refresh = pages.refresh();
  expect(shownStates.at(-1)).toMatchObject({ isComplete: false, fetching: true });
  await refresh;
  expect(shownStates.at(-1)).toMatchObject({
    fetching: false,
    error: 'Terjadi kesalahan koneksi',
  });
});

test('entries without a key don’t replace each other, and the list still ends', async () => {
  const orders = [
    { no: '', total: 1 },
    { no: '', total: 2 },
    { no: 'A', total: 2 },
  ];
  let shownPages: Pages<(typeof orders)[number]> = noPages;
  const pages = createPages(
    {
      ask: async () => successWith(orders.map((order) => ({ ...order }))),
      entriesOf: (all) => all,
      keyOf: ({ no }) => no,
    },
    (pages) => {
      shownPages = pages;
    },
  );
  await pages.more();
  await pages.more();
  expect(shownPages).toMatchObject({ entries: orders, isComplete: true });
});
