import type { ApiResponse } from '@/types/api';
import { createNewest } from './newest';
import { failureText, succeeded } from './outcome';

export interface Pages<Entry> {
  entries: Entry[];
  isFetching: boolean;
  /** All of them are here. */
  isComplete: boolean;
  /** Why the last request failed, in words for the shopper; else empty. */
  error: string;
}

export const noPages = { entries: [], isFetching: false, isComplete: false, error: '' };

export interface PageSource<Entry, Answer> {
  /** Asks for a page, counted from 0; `from` is the number of entries that are there. */
  ask: (page: number, from: number) => Promise<ApiResponse<Answer>>;
  entriesOf: (answer: Answer | null | undefined) => Entry[] | null | undefined;
  /** Entries of one key are one and the same: a page that has shifted brings some again. */
  keyOf: (entry: Entry) => string | number;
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
  const newest = createNewest();

  const change = (changes: Partial<Pages<Entry>>) => {
    pages = { ...pages, ...changes };
    show(pages);
  };

  async function load(page: number): Promise<string | null> {
    const { ask, entriesOf, keyOf, isLast } = source;
    change({ isFetching: true, error: '' });
    const response = await newest.answer(ask(page, page ? pages.entries.length : 0));
    if (!response) return null;
    if (!succeeded(response)) {
      const error = failureText(response);
      change({ isFetching: false, error });
      return error;
    }
    next = page + 1;
    const before = page ? pages.entries : [];
    const known = new Map(before.map((entry) => [keyOf(entry), entry]));
    const answer = response.data?.data;
    for (const entry of entriesOf(answer) ?? []) known.set(keyOf(entry), entry);
    change({
      isFetching: false,
      isComplete: known.size === before.length || Boolean(isLast?.(answer, known.size, next)),
      entries: [...known.values()],
    });
    return null;
  }

  return {
    /** The next page, or the one that has failed. */
    async more() {
      if (!pages.isFetching && !pages.isComplete) await load(next);
    },
    /** Gives back why it has failed; a list that was there then goes on as before. */
    async refresh() {
      const failure = await load(0);
      if (failure && pages.entries.length) change({ error: '' });
      return failure;
    },
    /** Lists something else, such as what another filter finds: nothing of before stays. */
    restart(other: PageSource<Entry, Answer>) {
      source = other;
      change(noPages);
      return load(0);
    },
    /** An entry has changed on another page; its list goes on where it was. */
    renew: (entry: Entry) =>
      change({
        entries: pages.entries.map((old) =>
          source.keyOf(old) === source.keyOf(entry) ? entry : old,
        ),
      }),
    /** No answer counts any more. */
    close: newest.forget,
  };
}
