import { createNewest } from '@/basics/newest';
import type { ApiResponse } from '@/types/api';
import { createLastAnswer } from './lastAnswer';
import { failedForNow, failureText, isRefused, succeeded } from './outcome';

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
  /** How often the pages could not be loaded again after a change. */
  misses: number;
}

const nothing = { entries: [], count: 0, isComplete: false, answer: undefined };

export const noPages = { ...nothing, isFetching: false, error: '', isRefused: false, misses: 0 };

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
  const beginning = createLastAnswer();
  const following = createNewest();
  const refreshes = createNewest();
  const renewals = createNewest();

  const keyOf = (entry: Entry) =>
    source.keyOf ? source.keyOf(entry) || JSON.stringify(entry) : entry;
  const change = (changes: Partial<Pages<Entry, Answer>>) => {
    pages = { ...pages, ...changes };
    show(pages);
  };

  function ask({ count, entries }: Loaded<Entry, Answer>) {
    const asked = source.ask(count, entries.length);
    return count ? asked : beginning.to(asked);
  }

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

  /** Loads the next page, or the one that has failed. Gives back why it has failed again. */
  async function load(): Promise<string | null> {
    change({ isFetching: true, error: '', isRefused: false });
    const here = () => (pages.count ? pages : nothing);
    const response = await following.answer(ask(here()));
    if (!response) return null;
    const error = succeeded(response) ? '' : failureText(response);
    if (error) change({ isFetching: false, error, isRefused: isRefused(response) });
    else change({ isFetching: false, ...joined(here(), response) });
    return error || null;
  }

  /** The first pages as they are now, or why not; nothing when something newer counts. */
  async function loadFirst(wanted: () => number, turns: ReturnType<typeof createNewest>) {
    let loaded: Loaded<Entry, Answer> = nothing;
    while (loaded.count < wanted() && !loaded.isComplete) {
      const response = await turns.answer(ask(loaded));
      if (!response) return null;
      if (!succeeded(response)) return { failed: response };
      loaded = joined(loaded, response);
    }
    return { loaded };
  }

  /** No answer counts any more. */
  function forget() {
    for (const turns of [following, refreshes, renewals]) turns.forget();
  }

  function close() {
    forget();
    pages = noPages;
  }

  return {
    async more() {
      if (!pages.isFetching && !pages.isComplete) await load();
    },
    /** Begins anew. Gives back why that has failed. */
    async refresh() {
      if (!pages.count) return load();
      const found = await loadFirst(() => 1, refreshes);
      if (found?.failed) return failureText(found.failed);
      if (found) {
        forget();
        change({ ...found.loaded, isFetching: false, error: '', misses: 0 });
      }
      return null;
    },
    /** Loads the same pages again after a change. */
    async loadAgain() {
      // What was asked for earlier may lack the change.
      refreshes.forget();
      if (!pages.count) return load();
      const found = await loadFirst(() => pages.count, renewals);
      if (found?.failed) change({ misses: failedForNow(found.failed) ? pages.misses + 1 : 0 });
      if (!found?.loaded) return;
      change({ ...found.loaded, misses: 0 });
      // The next page may begin elsewhere now.
      if (pages.isFetching) await load();
    },
    isShowing: beginning.isShowing,
    isOutdated: beginning.isOutdated,
    /**
     * Begins anew in sight of the shopper. The entries stay until the first page is there, but not in
     * place of another list.
     */
    async restart(other?: PageSource<Entry, Answer>) {
      if (other) close();
      else forget();
      source = other ?? source;
      pages = { ...noPages, entries: pages.entries };
      await load();
    },
    /** Replaces an entry that another screen has changed. */
    renew: (entry: Entry) =>
      change({
        entries: pages.entries.map((old) => (keyOf(old) === keyOf(entry) ? entry : old)),
      }),
    close,
  };
}
