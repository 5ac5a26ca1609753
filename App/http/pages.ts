import type { ApiResponse, Subject } from '@/types/api';
import { failureOf, failureText, isRefused, succeeded } from './outcome';
import { createReading } from './reading';
import type { Sight } from './sight';

export interface Pages<Entry, Answer = unknown> {
  entries: Entry[];
  /** How many pages are here; none while the entries are those that were here before a restart. */
  count: number;
  /** All of them are here. */
  isComplete: boolean;
  /** The newest one as it came. */
  answer?: Answer | null;
  /** The next page is on its way. */
  isFetching: boolean;
  /** Why the next page could not be had, in words for the shopper; else empty. */
  error: string;
  /** It was refused, or there is no such list: asking again is of no use. */
  isRefused: boolean;
}

const idle = { isFetching: false, error: '', isRefused: false };

export const noPages = { ...idle, entries: [], count: 0, isComplete: false, answer: undefined };

export interface PageSource<Entry, Answer> {
  /** Asks for a page, counted from 0; `from` is the number of entries before it. */
  ask: (page: number, from: number) => Promise<ApiResponse<Answer>>;
  entriesOf: (answer: Answer | null | undefined) => Entry[] | null | undefined;
  /**
   * Entries of one key are one and the same: a page that has shifted brings some again. An entry
   * whose key is empty is known by all that it says. Without `keyOf` each is one of its own.
   */
  keyOf?: (entry: Entry) => string | number;
  /**
   * Where the answer tells that no page follows, none is asked for; `count` entries are there, on so
   * many pages.
   */
  isLast?: (answer: Answer | null | undefined, count: number, pages: number) => boolean | undefined;
}

interface Page<Entry, Answer> {
  /** The number of entries before it when it was first asked for. */
  from: number;
  /** How many its answer had; undefined until that is here. */
  size?: number;
  /** By their keys. */
  entries: Map<string | number | Entry, Entry>;
  isLast: boolean;
  reading: ReturnType<typeof createReading<Answer>>;
  leave: () => void;
}

/** By their indices. */
export interface Places {
  first: number;
  last: number;
}

/** Until the list tells what is on the screen. */
const anywhere: Places = { first: Number.NEGATIVE_INFINITY, last: Number.POSITIVE_INFINITY };

/**
 * A list that comes page by page until one brings nothing new. Each page is also brought up to date by
 * itself: at once where the shopper is, the others when the shopper comes near them.
 */
export function createPages<Entry, Answer>(
  first: PageSource<Entry, Answer>,
  show: (pages: Pages<Entry, Answer>) => void,
) {
  let source = first;
  let shown: Pages<Entry, Answer> = noPages;
  let subjects: Subject[] | undefined;
  let sight: Sight | undefined;
  let near = anywhere;
  const pages: Page<Entry, Answer>[] = [];
  /** The keys of what the shopper takes away. */
  const leaving = new Set<string | number | Entry>();

  const keyOf = (entry: Entry) =>
    source.keyOf ? source.keyOf(entry) || JSON.stringify(entry) : entry;

  const entriesOf = (some: Page<Entry, Answer>[]) =>
    new Map(some.flatMap(({ entries }) => [...entries]));

  const change = (changes: Partial<Pages<Entry, Answer>>) => {
    shown = { ...shown, ...changes };
    show(shown);
  };

  /** Puts together what the pages hold by now. */
  function join() {
    const here = pages.filter(({ size }) => size !== undefined);
    const last = here.at(-1);
    if (!last) return {};
    const entries = entriesOf(here);
    const isComplete = last.isLast || entries.size === entriesOf(here.slice(0, -1)).size;
    for (const key of leaving) entries.delete(key);
    return { entries: [...entries.values()], count: here.length, isComplete };
  }

  function isNear(page: Page<Entry, Answer>) {
    // An empty list has nothing on the screen, but the shopper looks at it.
    if (!shown.entries.length) return true;
    const above = pages.slice(0, pages.indexOf(page));
    const before = above.reduce((sum, { entries }) => sum + entries.size, 0);
    return before <= near.last && before + page.entries.size > near.first;
  }

  function add() {
    const last = pages.at(-1);
    const page: Page<Entry, Answer> = {
      from: last ? last.from + (last.size ?? 0) : 0,
      entries: new Map(),
      isLast: false,
      reading: createReading<Answer>({ shows: subjects, isNear: () => isNear(page) }),
      leave: () => {},
    };
    if (sight) page.leave = page.reading.follow(sight);
    pages.push(page);
    return page;
  }

  /** Drops the pages from this one on. */
  function cut(at: number) {
    for (const { reading, leave } of pages.splice(at)) {
      reading.forget();
      leave();
    }
  }

  /** Puts what a page holds by now in the place of what it held. */
  function put(page: Page<Entry, Answer>, answer: Answer | null | undefined) {
    const list = source.entriesOf(answer) ?? [];
    const now = new Map(list.map((entry) => [keyOf(entry), entry]));
    const at = pages.indexOf(page);
    const held = [...page.entries];
    const isStill = held.map(([key]) => now.has(key));
    if (isStill.includes(true)) {
      // What has slid over an edge belongs to the page beside it, which may not have brought it yet.
      const [above, below] = [pages[at - 1], pages[at + 1]];
      const start = held.slice(0, isStill.indexOf(true));
      const end = held.slice(isStill.lastIndexOf(true) + 1);
      if (above?.reading.isOld()) above.entries = new Map([...above.entries, ...start]);
      if (below?.reading.isOld()) below.entries = new Map([...end, ...below.entries]);
    }
    for (const { entries } of pages)
      for (const [key, entry] of now) if (entries.has(key)) entries.set(key, entry);
    page.entries = now;
    page.size = list.length;
    page.isLast = Boolean(source.isLast?.(answer, page.from + page.size, at + 1));
  }

  /** Loads a page that the shopper waits for. Gives back why that has failed. */
  async function load(page: Page<Entry, Answer>) {
    const isNew = () => page.size === undefined;
    if (isNew()) change({ ...idle, isFetching: true });
    const response = await page.reading.ask({
      ask: () => source.ask(pages.indexOf(page), page.from),
      show(response, isAwaited) {
        const hasEnded = isAwaited || isNew();
        if (succeeded(response)) {
          const answer = response.data?.data;
          subjects = response.shows;
          // The list goes on from there.
          if (isAwaited) cut(pages.indexOf(page) + 1);
          put(page, answer);
          change({ ...join(), answer, ...(hasEnded && idle) });
        } else if (isAwaited && isNew())
          change({ ...idle, error: failureText(response), isRefused: isRefused(response) });
      },
    });
    return failureOf(response);
  }

  function close() {
    cut(0);
    shown = noPages;
    near = anywhere;
  }

  /** The first page anew; the others follow when the shopper comes near them. */
  async function refresh() {
    // Of an empty list nothing could stay meanwhile.
    if (!shown.entries.length) close();
    return load(pages[0] ?? add());
  }

  return {
    /** Loads the next page, or the one that has failed. */
    async more() {
      const last = pages.at(-1);
      if (shown.isFetching || shown.isComplete) return;
      await load(last && last.size === undefined ? last : add());
    },
    refresh,
    /** Hears which entries are on the screen; as many on both sides are near, too. */
    see(places: Places | null) {
      if (!places) return;
      const { first, last } = places;
      const more = last - first + 1;
      near = { first: first - more, last: last + more };
      if (sight) for (const page of pages) if (isNear(page)) page.reading.look();
    },
    follow(from: Sight) {
      sight = from;
      for (const page of pages) page.leave = page.reading.follow(from);
      return () => {
        sight = undefined;
        for (const { leave } of pages) leave();
      };
    },
    /**
     * Begins anew in sight of the shopper. The entries stay until the first page is there, but not in
     * place of another list.
     */
    async restart(other?: PageSource<Entry, Answer>) {
      const { entries } = other ? noPages : shown;
      close();
      source = other ?? source;
      shown = { ...noPages, entries };
      await refresh();
    },
    /** Takes an entry off the list at once. What it returns ends that: the entry is gone, or back. */
    takeAway(entry: Entry) {
      const key = keyOf(entry);
      leaving.add(key);
      change(join());
      return (isGone: boolean) => {
        leaving.delete(key);
        if (isGone) for (const { entries } of pages) entries.delete(key);
        change(join());
      };
    },
    close,
  };
}
