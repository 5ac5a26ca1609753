const SHOWN = 6;
const EARLIER = 3;

export interface Suggestion {
  keyword: string;
  /** The shopper has searched for it before. */
  isEarlier: boolean;
}

const plain = (text: string) => text.trim().toLowerCase();

/** The shopper's own keywords that begin with what is typed, then those of the back end. */
export function suggestionsOf(
  typed: string,
  lastSearches: string[],
  answered: string[],
): Suggestion[] {
  const start = plain(typed);
  const earlier = lastSearches
    .filter((keyword) => plain(keyword).startsWith(start))
    .map((keyword) => ({ keyword, isEarlier: true }));
  const others = answered.map((keyword) => ({ keyword, isEarlier: false }));
  const found = new Map<string, Suggestion>();
  for (const each of [...earlier.slice(0, EARLIER), ...others]) {
    const key = plain(each.keyword);
    if (key && key !== start && !found.has(key)) found.set(key, each);
  }
  return [...found.values()].slice(0, SHOWN);
}
