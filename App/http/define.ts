import type { GenericSchema } from 'valibot';
import { withoutLoneSurrogates } from '@/basics/format';
import type { Tag } from '@/types/api';

/** The services that requests go to; send.ts has their addresses. */
export type Service =
  'api' | 'payment' | 'review' | 'returns' | 'crash' | 'notification' | 'location' | 'opinions';

interface Options {
  /** Sends the customer's access token along; with "optional", the request serves guests, too. */
  token?: boolean | 'optional';
  service?: Service;
  /** Replaces the service's own address, such as by that of a sister company. */
  root?: string;
  headers?: Record<string, string>;
  /** The payload is the whole body; without this, the body is `{ data: payload }`. */
  isPlain?: boolean;
  /** A 404 means that there is none yet, as it does for all customers' data with `providesTags`. */
  mayBeMissing?: true;
  /** The kinds of data in the answer: it is refetched once one of them has changed. */
  providesTags?: Tag[];
  /**
   * The kinds of data that the request changes. If they depend on the request's first value, a
   * record that has them by that value.
   */
  invalidatesTags?: Tag[] | Record<string, Tag[]>;
  /** What a refusal proves to be out of date, if that differs from `invalidatesTags`. */
  invalidatesIfRefused?: Tag[] | Record<string, Tag[]>;
}

/**
 * One kind of request. The values of a call fill the path's `:names` and then its query keys, in
 * the order in which the path names them; `*` takes a record that names the keys itself. A value
 * that is left over is the payload of a POST.
 */
export interface RequestDefinition<Values extends unknown[], Answer> extends Options {
  method: 'GET' | 'POST';
  path: string;
  /** Returns the schema of the answer's `data`. A function, as the start needs few schemas. */
  answer: () => GenericSchema<unknown, Answer>;
  /** Never set: it carries the types of the values. */
  values?: Values;
}

/** For a request that needs a signed-in customer. */
interface SignedIn {
  token: true;
}

/** For a request that changes something: `send` returns an `UnsureResponse` for it. */
export interface Changing {
  invalidatesTags: NonNullable<Options['invalidatesTags']>;
}

const define =
  (method: 'GET' | 'POST') =>
  <Answer>(answer: () => GenericSchema<unknown, Answer>) => {
    function requestAt<Values extends unknown[] = []>(
      path: string,
      options: Options & SignedIn & Changing,
    ): RequestDefinition<Values, Answer> & SignedIn & Changing;
    function requestAt<Values extends unknown[] = []>(
      path: string,
      options: Options & Changing,
    ): RequestDefinition<Values, Answer> & Changing;
    function requestAt<Values extends unknown[] = []>(
      path: string,
      options: Options & SignedIn,
    ): RequestDefinition<Values, Answer> & SignedIn;
    function requestAt<Values extends unknown[] = []>(
      path: string,
      options?: Options,
    ): RequestDefinition<Values, Answer>;
    function requestAt(path: string, options?: Options) {
      return { method, path, answer, ...options };
    }
    return requestAt;
  };

export const get = define('GET');
export const post = define('POST');

/** Encodes a value for a path or a query. "/", "," and ":" keep their meaning for the back end. */
const encodeValue = (value: unknown): string =>
  encodeURIComponent(
    value === null || value === undefined ? '' : withoutLoneSurrogates(String(value)),
  )
    .replaceAll('%2F', '/')
    .replaceAll('%2C', ',')
    .replaceAll('%3A', ':');

/**
 * The path of one call, and the values that the path has no place for. An empty value is sent as an
 * empty one; a query key without a value is left out.
 */
export function fillPath(path: string, values: readonly unknown[]) {
  const rest = [...values];
  const [pathname = '', query] = path.split('?');
  const filledPath = pathname.replace(/:(\w+)/g, (_, name) => {
    const value = encodeValue(rest.shift());
    // A "/" that a shopper has typed is part of the keyword, not of the path.
    return name === 'keyword' ? value.replaceAll('/', '%2F') : value;
  });
  const pairs = query?.split('&').flatMap((key) => {
    if (key.includes('=')) return key;
    const value = rest.shift();
    const entries = key === '*' ? Object.entries(value ?? {}) : [[key, value]];
    return entries.flatMap(([name, each]) =>
      each === undefined ? [] : `${name}=${encodeValue(each)}`,
    );
  });
  return { path: pairs?.length ? `${filledPath}?${pairs.join('&')}` : filledPath, rest };
}
