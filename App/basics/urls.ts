import { withoutLoneSurrogates } from './format';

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

/** Decodes a part of an address; null when it can't be decoded. */
export function decodeText(text: string): string | null {
  try {
    return withoutLoneSurrogates(decodeURIComponent(text));
  } catch {
    return null;
  }
}

/** A page of the web, and not a script, a file or another app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
