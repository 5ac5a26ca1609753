import { createNewest } from '@/basics/newest';
import type { ApiResponse, Subject } from '@/types/api';
import { failureText, isRefused, mayPass, succeeded } from './outcome';
import { concerns } from './subjects';

export interface Pages<Entry> {
  entries: Entry[];
  isFetching: boolean;
  /** All of them are here. */
  isComplete: boolean;
  /** Why the last request failed, in words for the shopper; else empty. */
  error: string;
  /** It was refused, or there is no such list: asking again is of no use. */
  isRefused?: boolean;
  /** How often the pages could not be loaded again after a change. */
  misses?: number;
}

export const noPages = { entries: [], isFetching: false, isComplete: false, error: '' };

export interface PageSource<Entry, Answer> {
  /** Asks for a page, counted from 0; `from` is the number of entries that are there. */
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

/**
 * A list that comes page by page, one request at a time, until a page brings nothing new. A refresh
 * begins anew, but the entries stay until its first page is there; a failed page can be asked again.
 */
export function createPages<Entry, Answer>(
  first: PageSource<Entry, Answer>,
  show: (pages: Pages<Entry>) => void,
) {
  let source = first;
  let pages: Pages<Entry> = noPages;
  let next = 0;
  let shows: Subject[] | undefined;
  /** The pages are being loaded again after a change. */
  let isRenewing = false;
  const newest = createNewest();

  const keyOf = (entry: Entry) =>
    source.keyOf ? source.keyOf(entry) || JSON.stringify(entry) : entry;
  const change = (changes: Partial<Pages<Entry>>) => {
    pages = { ...pages, ...changes };
    show(pages);
  };

  /** Adds the entries of a page to those before it. */
  function joined(before: Entry[], page: number, answer: Answer | undefined) {
    const { entriesOf, isLast } = source;
    const known = new Map(before.map((entry) => [keyOf(entry), entry]));
    for (const entry of entriesOf(answer) ?? []) known.set(keyOf(entry), entry);
    const isComplete =
      known.size === before.length || Boolean(isLast?.(answer, known.size, page + 1));
    return { entries: [...known.values()], isComplete };
  }

  async function load(page: number): Promise<string | null> {
    isRenewing = false;
    change({ isFetching: true, error: '' });
    const response = await newest.answer(source.ask(page, page ? pages.entries.length : 0));
    if (!response) return null;
    if (!succeeded(response)) {
      const error = failureText(response);
      change({ isFetching: false, error, isRefused: isRefused(response) });
      return error;
    }
    next = page + 1;
    shows = response.shows;
    change({ isFetching: false, ...joined(page ? pages.entries : [], page, response.data?.data) });
    return null;
  }

  /** The next page, or the one that has failed; after a change it may begin elsewhere. */
  async function more() {
    if (pages.isFetching || pages.isComplete) return;
    if (isRenewing) change({ isFetching: true, error: '' });
    else await load(next);
  }

  /** Loads the same pages again after a change, and shows the old entries until then. */
  async function loadAgain() {
    isRenewing = true;
    let loaded = { entries: [] as Entry[], isComplete: false };
    let misses = 0;
    for (let page = 0; page < next && !loaded.isComplete; page += 1) {
      const response = await newest.answer(source.ask(page, loaded.entries.length));
      if (!response) return;
      if (!succeeded(response)) {
        if (mayPass(response)) misses = (pages.misses ?? 0) + 1;
        loaded = pages;
        break;
      }
      loaded = joined(loaded.entries, page, response.data?.data);
    }
    isRenewing = false;
    const isMoreWanted = pages.isFetching;
    const { entries, isComplete } = loaded;
    change({ isFetching: false, entries, isComplete, misses });
    if (isMoreWanted) more();
  }

  return {
    more,
    loadAgain,
    /** Begins anew. Gives back why that has failed; the entries then stay, and the list goes on. */
    async refresh() {
      const wasLoadingMore = pages.isFetching && next > 0;
      const wasRenewing = isRenewing;
      const failure = await load(0);
      if (failure && pages.entries.length) {
        change({ error: '' });
        if (wasRenewing) loadAgain();
        else if (wasLoadingMore) more();
      }
      return failure;
    },
    isShowing: (subjects: Subject[]) => concerns(shows, subjects),
    /** Shows another list in place of this one, such as that of another filter. */
    restart(other: PageSource<Entry, Answer>) {
      source = other;
      pages = noPages;
      next = 0;
      return load(0);
    },
    /** Replaces an entry that another screen has changed. */
    renew: (entry: Entry) =>
      change({
        entries: pages.entries.map((old) => (keyOf(old) === keyOf(entry) ? entry : old)),
      }),
    /** No answer counts any more. */
    close: newest.forget,
  };
}
