import AppConfig from '@/config/AppConfig';
import { sampleOrigin } from '@/config/origin';

/** A page that may show inside the app: encrypted, or from the sample back end. */
export const isSafePage = (address?: string | null): boolean =>
  /^https:\/\//i.test(address ?? '') || Boolean(address?.startsWith(`${sampleOrigin}/`));

const sitePrefixes = ['domvela/', 'domvelastore/', ''].map((part) => AppConfig.baseURL + part);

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
