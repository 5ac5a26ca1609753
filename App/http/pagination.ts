import type { ApiResponse, Tag } from '@/types/api';
import { failureOf, failureText, isRefused, succeeded } from './outcome';
import { createRefetcher } from './refetcher';
import type { ScreenFocus } from './screenFocus';

export interface Pages<Entry, Answer = unknown> {
  entries: Entry[];
  /** How many pages are loaded; 0 while a restart still shows the old entries. */
  count: number;
  /** All pages are loaded. */
  isComplete: boolean;
  /** The newest answer as a whole. */
  answer?: Answer | null;
  /** The next page is on its way. */
  fetching: boolean;
  /** Why the next page could not be loaded, in words for the shopper; else empty. */
  error: string;
  /** The next page was refused, or there is no such list: a retry is of no use. */
  isRefused: boolean;
}

const idleState = { fetching: false, error: '', isRefused: false };

export const noPages = {
  ...idleState,
  entries: [],
  count: 0,
  isComplete: false,
  answer: undefined,
};

export interface PageSource<Entry, Answer> {
  /** Requests a page, counted from 0; `from` is the number of entries before it. */
  ask: (page: number, from: number) => Promise<ApiResponse<Answer>>;
  entriesOf: (answer: Answer | null | undefined) => Entry[] | null | undefined;
  /**
   * Entries with the same key are shown once: when the list shifts, a page repeats some of the page
   * before it. Entries with an empty key are compared as a whole; without `keyOf`, none are
   * compared.
   */
  keyOf?: (entry: Entry) => string | number;
  /** Whether this is the last page. It is included in the numbers of entries and pages. */
  isLast?: (
    answer: Answer | null | undefined,
    entries: number,
    pages: number,
  ) => boolean | undefined;
}

interface Page<Entry, Answer> {
  /** The number of entries before it when it was first requested. */
  from: number;
  /** How many entries its answer had; undefined until the answer is here. */
  size?: number;
  /** By their keys. */
  entries: Map<string | number | Entry, Entry>;
  isLast: boolean;
  refetcher: ReturnType<typeof createRefetcher<Answer>>;
  unfollow: () => void;
}

/** The entries on the screen, by their indices. */
export interface VisibleRange {
  first: number;
  last: number;
}

/** All entries count as near until the list tells which are on the screen. */
const fullRange: VisibleRange = { first: Number.NEGATIVE_INFINITY, last: Number.POSITIVE_INFINITY };

/**
 * A list that is loaded page by page until one adds nothing new. After a change each page is
 * refetched on its own: at once if the shopper is near it, else when the shopper comes near it.
 */
export function createPages<Entry, Answer>(
  firstSource: PageSource<Entry, Answer>,
  show: (pages: Pages<Entry, Answer>) => void,
) {
  let source = firstSource;
  let shownPages: Pages<Entry, Answer> = noPages;
  let tags: Tag[] | undefined;
  let focus: ScreenFocus | undefined;
  let nearRange = fullRange;
  const pages: Page<Entry, Answer>[] = [];
  /** The keys of the entries that the shopper is removing. */
  const leavingKeys = new Set<string | number | Entry>();

  const keyOf = (entry: Entry) =>
    source.keyOf ? source.keyOf(entry) || JSON.stringify(entry) : entry;

  const entriesOf = (somePages: Page<Entry, Answer>[]) =>
    new Map(somePages.flatMap(({ entries }) => [...entries]));

  const change = (changes: Partial<Pages<Entry, Answer>>) => {
    shownPages = { ...shownPages, ...changes };
    show(shownPages);
  };

  /** Joins the entries of all loaded pages. */
  function join() {
    const loadedPages = pages.filter(({ size }) => size !== undefined);
    const lastPage = loadedPages.at(-1);
    if (!lastPage) return {};
    const entries = entriesOf(loadedPages);
    const isComplete = lastPage.isLast || entries.size === entriesOf(loadedPages.slice(0, -1)).size;
    for (const key of leavingKeys) entries.delete(key);
    return { entries: [...entries.values()], count: loadedPages.length, isComplete };
  }

  function isNear(page: Page<Entry, Answer>) {
    // An empty list has no entries on the screen, but the shopper is looking at it.
    if (!shownPages.entries.length) return true;
    const pagesAbove = pages.slice(0, pages.indexOf(page));
    const countAbove = pagesAbove.reduce((sum, { entries }) => sum + entries.size, 0);
    return countAbove <= nearRange.last && countAbove + page.entries.size > nearRange.first;
  }

  function add() {
    const lastPage = pages.at(-1);
    const page: Page<Entry, Answer> = {
      from: lastPage ? lastPage.from + (lastPage.size ?? 0) : 0,
      entries: new Map(),
      isLast: false,
      refetcher: createRefetcher<Answer>({ providesTags: tags, isNear: () => isNear(page) }),
      unfollow: () => {},
    };
    if (focus) page.unfollow = page.refetcher.follow(focus);
    pages.push(page);
    return page;
  }

  /** Removes this page and those after it. */
  function cut(index: number) {
    for (const { refetcher, unfollow } of pages.splice(index)) {
      refetcher.forget();
      unfollow();
    }
  }

  /** Replaces a page's entries by those of a new answer. */
  function put(page: Page<Entry, Answer>, answer: Answer | null | undefined) {
    const list = source.entriesOf(answer) ?? [];
    const newEntries = new Map(list.map((entry) => [keyOf(entry), entry]));
    const pageIndex = pages.indexOf(page);
    const oldEntries = [...page.entries];
    const areKept = oldEntries.map(([key]) => newEntries.has(key));
    if (areKept.includes(true)) {
      // The list has shifted: entries that have left this page at its start or end belong to the
      // page before or after it now. If that page isn't refetched yet, they are added to it, so
      // that they stay visible.
      const [pageAbove, pageBelow] = [pages[pageIndex - 1], pages[pageIndex + 1]];
      const start = oldEntries.slice(0, areKept.indexOf(true));
      const end = oldEntries.slice(areKept.lastIndexOf(true) + 1);
      if (pageAbove?.refetcher.mayBeStale())
        pageAbove.entries = new Map([...pageAbove.entries, ...start]);
      if (pageBelow?.refetcher.mayBeStale())
        pageBelow.entries = new Map([...end, ...pageBelow.entries]);
    }
    for (const { entries } of pages)
      for (const [key, entry] of newEntries) if (entries.has(key)) entries.set(key, entry);
    page.entries = newEntries;
    page.size = list.length;
    page.isLast = Boolean(source.isLast?.(answer, page.from + page.size, pageIndex + 1));
  }

  /** Loads a page that the shopper waits for. Returns why that failed, or null. */
  async function load(page: Page<Entry, Answer>) {
    const isNew = () => page.size === undefined;
    if (isNew()) change({ ...idleState, fetching: true });
    const response = await page.refetcher.ask({
      ask: () => source.ask(pages.indexOf(page), page.from),
      show(response, isAwaited) {
        const hasEnded = isAwaited || isNew();
        if (succeeded(response)) {
          const answer = response.data?.data;
          tags = response.providesTags;
          // The pages after this one are requested again when the shopper scrolls to them.
          if (isAwaited) cut(pages.indexOf(page) + 1);
          put(page, answer);
          change({ ...join(), answer, ...(hasEnded && idleState) });
        } else if (isAwaited && isNew())
          change({ ...idleState, error: failureText(response), isRefused: isRefused(response) });
      },
    });
    return failureOf(response);
  }

  function close() {
    cut(0);
    shownPages = noPages;
    nearRange = fullRange;
  }

  /** Loads the first page again; the others follow when the shopper comes near them. */
  async function refresh() {
    // An empty list has no entries to show meanwhile, so it shows that it is loading.
    if (!shownPages.entries.length) close();
    return load(pages[0] ?? add());
  }

  return {
    /** Loads the next page, or retries the one that failed. */
    async more() {
      const lastPage = pages.at(-1);
      if (shownPages.fetching || shownPages.isComplete) return;
      await load(lastPage && lastPage.size === undefined ? lastPage : add());
    },
    refresh,
    /** Reports the entries on the screen. As many before and after them count as near, too. */
    reportVisible(range: VisibleRange | null) {
      if (!range) return;
      const { first, last } = range;
      const margin = last - first + 1;
      nearRange = { first: first - margin, last: last + margin };
      if (focus) for (const page of pages) if (isNear(page)) page.refetcher.refetchIfDue();
    },
    follow(screenFocus: ScreenFocus) {
      focus = screenFocus;
      for (const page of pages) page.unfollow = page.refetcher.follow(screenFocus);
      return () => {
        focus = undefined;
        for (const { unfollow } of pages) unfollow();
      };
    },
    /**
     * Loads the list from its first page, with `fetching` set. The old entries stay until that
     * page is here; a `newSource`, which makes it another list, removes them at once.
     */
    async restart(newSource?: PageSource<Entry, Answer>) {
      const { entries } = newSource ? noPages : shownPages;
      close();
      source = newSource ?? source;
      shownPages = { ...noPages, entries };
      await refresh();
    },
    /**
     * Hides an entry at once. Call the returned function with true when the entry is deleted, with
     * false to show it again.
     */
    takeAway(entry: Entry) {
      const key = keyOf(entry);
      leavingKeys.add(key);
      change(join());
      return (isDeleted: boolean) => {
        leavingKeys.delete(key);
        if (isDeleted) for (const { entries } of pages) entries.delete(key);
        change(join());
      };
    },
    close,
  };
}
