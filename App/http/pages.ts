import { createNewest } from '@/basics/newest';
import type { ApiResponse } from '@/types/api';
import { failureOf, failureText, isRefused, succeeded } from './outcome';
import { createReading } from './reading';

/** What the pages that are here hold. */
interface Loaded<Entry, Answer> {
  entries: Entry[];
  /** How many pages are here; none while the entries are those that were here before a restart. */
  count: number;
  /** All of them are here. */
  isComplete: boolean;
  /** The newest one as it came. */
  answer?: Answer | null;
}

export interface Pages<Entry, Answer = unknown> extends Loaded<Entry, Answer> {
  /** The next page is on its way. */
  isFetching: boolean;
  /** Why the next page could not be had, in words for the shopper; else empty. */
  error: string;
  /** It was refused, or there is no such list: asking again is of no use. */
  isRefused: boolean;
}

const nothing = { entries: [], count: 0, isComplete: false, answer: undefined };

export const noPages = { ...nothing, isFetching: false, error: '', isRefused: false };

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
 * A list that comes page by page until one brings nothing new. Whatever loads it anew does so aside:
 * the list goes on as it is until that is there, and when it fails.
 */
export function createPages<Entry, Answer>(
  first: PageSource<Entry, Answer>,
  show: (pages: Pages<Entry, Answer>) => void,
) {
  let source = first;
  let pages: Pages<Entry, Answer> = noPages;
  const beginning = createReading<Loaded<Entry, Answer>>();
  const following = createNewest();

  const keyOf = (entry: Entry) =>
    source.keyOf ? source.keyOf(entry) || JSON.stringify(entry) : entry;
  const change = (changes: Partial<Pages<Entry, Answer>>) => {
    pages = { ...pages, ...changes };
    show(pages);
  };

  /** Adds a page to those before it. */
  function joined(before: Loaded<Entry, Answer>, response: ApiResponse<Answer>) {
    const { entriesOf, isLast } = source;
    const answer = response.data?.data;
    const known = new Map(before.entries.map((entry) => [keyOf(entry), entry]));
    for (const entry of entriesOf(answer) ?? []) known.set(keyOf(entry), entry);
    const count = before.count + 1;
    const isComplete =
      known.size === before.entries.length || Boolean(isLast?.(answer, known.size, count));
    return { entries: [...known.values()], count, isComplete, answer };
  }

  /** The first page, or all that are there as they are now; or why they can't be had. */
  async function askFirst(isAwaited: boolean): Promise<ApiResponse<Loaded<Entry, Answer>>> {
    let loaded: Loaded<Entry, Answer> = nothing;
    for (;;) {
      const response = await source.ask(loaded.count, loaded.entries.length);
      if (!succeeded(response)) return response as ApiResponse<never>;
      loaded = joined(loaded, response);
      if (isAwaited || loaded.isComplete || loaded.count >= pages.count)
        return { ...response, data: { data: loaded } };
    }
  }

  function showFirst(response: ApiResponse<Loaded<Entry, Answer>>, isAwaited: boolean) {
    const loaded = succeeded(response) && response.data?.data;
    if (loaded) {
      // The next page may begin elsewhere now.
      const isNextWanted = pages.isFetching && !isAwaited;
      following.forget();
      change({ ...loaded, isFetching: false, error: '', isRefused: false });
      if (isNextWanted) loadNext();
    } else if (!pages.count && isAwaited) fail(response);
  }

  const fail = (response: ApiResponse) =>
    change({
      isFetching: false,
      error: failureText(response),
      isRefused: isRefused(response),
    });

  /** Begins anew. Gives back why that has failed. */
  async function begin() {
    // Of an empty list nothing could stay meanwhile.
    if (!pages.entries.length) change(nothing);
    if (!pages.count) change({ isFetching: true, error: '', isRefused: false });
    return failureOf(await beginning.ask({ ask: askFirst, show: showFirst }));
  }

  /** Loads the next page, or the one that has failed. */
  async function loadNext() {
    change({ isFetching: true, error: '', isRefused: false });
    const response = await following.answer(source.ask(pages.count, pages.entries.length));
    if (response && succeeded(response)) change({ isFetching: false, ...joined(pages, response) });
    else if (response) fail(response);
  }

  /** No answer counts any more. */
  function forget() {
    following.forget();
    beginning.forget();
  }

  function close() {
    forget();
    pages = noPages;
  }

  return {
    async more() {
      if (!pages.isFetching && !pages.isComplete) await (pages.count ? loadNext() : begin());
    },
    refresh: begin,
    follow: beginning.follow,
    /**
     * Begins anew in sight of the shopper. The entries stay until the first page is there, but not in
     * place of another list.
     */
    async restart(other?: PageSource<Entry, Answer>) {
      if (other) close();
      else forget();
      source = other ?? source;
      pages = { ...noPages, entries: pages.entries };
      await begin();
    },
    /** Replaces an entry that another screen has changed. */
    renew: (entry: Entry) =>
      change({
        entries: pages.entries.map((old) => (keyOf(old) === keyOf(entry) ? entry : old)),
      }),
    close,
  };
}
