import { withoutLoneSurrogates } from './format';

/** The keys and values of an address's query, not decoded; a key without "=" has no value. */
export function urlToObject(text: string): Record<string, string | undefined> {
  const query = text.slice(text.indexOf('?') + 1);
  return Object.fromEntries(
    query.split('&').map((piece) => {
      const [key = '', value] = piece.split('=');
      return [key, value];
    }),
  );
}

/** Decodes a part of an address; null when it can't be decoded. */
export function decodeText(text: string): string | null {
  try {
    return withoutLoneSurrogates(decodeURIComponent(text));
  } catch {
    return null;
  }
}

/** Whether it is the address of a web page, and not of a script, a file or another app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
