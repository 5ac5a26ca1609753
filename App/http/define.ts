import type { GenericSchema } from 'valibot';
import { wholeSigns } from '@/basics/format';
import type { Subject } from '@/types/api';

/** Each root is an address of AppConfig; see send.ts. */
export type Service =
  'api' | 'payment' | 'review' | 'returns' | 'crash' | 'notification' | 'location' | 'opinions';

interface Options {
  /** Sends the customer's access token along; "optional" ones serve guests too. */
  token?: boolean | 'optional';
  service?: Service;
  /** Asks another address than the service's own: that of a sister company. */
  root?: string;
  headers?: Record<string, string>;
  /** The payload is the whole body; else it goes as `data`. */
  isPlain?: boolean;
  /** What the answer tells of: it is asked for again when one of these has changed. */
  shows?: Subject[];
  /** What the request changes; by its first value where that makes a difference. */
  changes?: Subject[] | Record<string, Subject[]>;
  /** What a refusal proves to be out of date, where that isn't just what the request changes. */
  changedIfRefused?: Subject[] | Record<string, Subject[]>;
}

/**
 * One kind of request. The values of a call fill the path's `:names` and then its query keys, in
 * the order in which the path names them; `*` takes a record that names the keys itself. What a
 * POST has left after that is its payload.
 */
export interface RequestDefinition<Values extends unknown[], Answer> extends Options {
  method: 'GET' | 'POST';
  path: string;
  /** Gives the schema of the answer's `data`; most schemas aren't needed at the start. */
  answer: () => GenericSchema<unknown, Answer>;
  /** Never set: it carries the types of the values. */
  values?: Values;
}

/** Only for whoever is signed in. */
interface SignedIn {
  token: true;
}

/** Adds, spends, files or sets something. */
export interface Changing {
  changes: NonNullable<Options['changes']>;
}

const define =
  (method: 'GET' | 'POST') =>
  <Answer>(answer: () => GenericSchema<unknown, Answer>) => {
    function at<Values extends unknown[] = []>(
      path: string,
      options: Options & SignedIn & Changing,
    ): RequestDefinition<Values, Answer> & SignedIn & Changing;
    function at<Values extends unknown[] = []>(
      path: string,
      options: Options & Changing,
    ): RequestDefinition<Values, Answer> & Changing;
    function at<Values extends unknown[] = []>(
      path: string,
      options: Options & SignedIn,
    ): RequestDefinition<Values, Answer> & SignedIn;
    function at<Values extends unknown[] = []>(
      path: string,
      options?: Options,
    ): RequestDefinition<Values, Answer>;
    function at(path: string, options?: Options) {
      return { method, path, answer, ...options };
    }
    return at;
  };

export const get = define('GET');
export const post = define('POST');

/** Encodes a value for a path or a query. "/", "," and ":" keep their meaning for the back end. */
const encodeValue = (value: unknown): string =>
  encodeURIComponent(value === null || value === undefined ? '' : wholeSigns(String(value)))
    .replaceAll('%2F', '/')
    .replaceAll('%2C', ',')
    .replaceAll('%3A', ':');

/**
 * The path of one call, and the values that the path has no place for. An empty value is sent as
 * an empty one; a query key without a value is left out.
 */
export function fillPath(path: string, values: readonly unknown[]) {
  const rest = [...values];
  const [place = '', query] = path.split('?');
  const filled = place.replace(/:(\w+)/g, (_, name) => {
    const value = encodeValue(rest.shift());
    // A "/" that a shopper has typed parts nothing.
    return name === 'keyword' ? value.replaceAll('/', '%2F') : value;
  });
  const pairs = query?.split('&').flatMap((key) => {
    if (key.includes('=')) return key;
    const value = rest.shift();
    const named = key === '*' ? Object.entries(value ?? {}) : [[key, value]];
    return named.flatMap(([name, each]) =>
      each === undefined ? [] : `${name}=${encodeValue(each)}`,
    );
  });
  return { path: pairs?.length ? `${filled}?${pairs.join('&')}` : filled, rest };
}
