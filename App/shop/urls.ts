import { wholeSigns } from '@/basics/format';
import AppConfig from '@/config/AppConfig';
import { sampleOrigin } from '@/config/origin';

/** The pairs of an address's query, as they stand there; a piece without "=" has no value. */
export function urlToObject(text: string): Record<string, string | undefined> {
  const query = text.slice(text.indexOf('?') + 1);
  return Object.fromEntries(
    query.split('&').map((piece) => {
      const [key = '', value] = piece.split('=');
      return [key, value];
    }),
  );
}

const sitePrefixes = ['domvela/', 'domvelastore/', ''].map((part) => AppConfig.baseURL + part);

/** Decodes a part of an address; null when it can't be decoded. */
export function decoded(text: string): string | null {
  try {
    return wholeSigns(decodeURIComponent(text));
  } catch {
    return null;
  }
}

/** A page of the web, and not a script, a file or another app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);

/** A page that may show inside the app: encrypted, or from the sample back end. */
export const isSafePage = (address?: string | null): boolean =>
  /^https:\/\//i.test(address ?? '') || Boolean(address?.startsWith(`${sampleOrigin}/`));

/** An address taken apart; throws when its query is no list of key=value pairs. */
export function parseUrlQuery({ url }: { url?: string | null }) {
  const [baseUrl = '', query] = url?.split('?') ?? [];
  if (query === undefined) return undefined;
  const pairs = query.split('&').map((piece) => {
    const pair = piece.split('=').map(decodeURI);
    if (pair.length !== 2 || /["\\]/.test(pair.join()))
      throw new Error(`No list of key=value pairs: ${query}`);
    return pair;
  });
  const prefix = sitePrefixes.find((each) => baseUrl.includes(each)) ?? '';
  return {
    baseUrl,
    query: Object.fromEntries(pairs) as Record<string, string>,
    urlKey: baseUrl.replace(prefix, ''),
  };
}
