const SHOWN = 6;
const EARLIER = 3;

export interface Suggestion {
  keyword: string;
  /** The shopper has searched for it before. */
  isEarlier: boolean;
}

const normalize = (text: string) => text.trim().toLowerCase();

/** The shopper's own keywords that begin with what is typed, then those of the back end. */
export function suggestionsOf(
  typedText: string,
  lastSearches: string[],
  suggestedKeywords: string[],
): Suggestion[] {
  const start = normalize(typedText);
  const earlierSuggestions = lastSearches
    .filter((keyword) => normalize(keyword).startsWith(start))
    .map((keyword) => ({ keyword, isEarlier: true }));
  const otherSuggestions = suggestedKeywords.map((keyword) => ({ keyword, isEarlier: false }));
  const suggestions = new Map<string, Suggestion>();
  for (const each of [...earlierSuggestions.slice(0, EARLIER), ...otherSuggestions]) {
    const key = normalize(each.keyword);
    if (key && key !== start && !suggestions.has(key)) suggestions.set(key, each);
  }
  return [...suggestions.values()].slice(0, SHOWN);
}
