import type { Product } from '@/types/product';
import { products } from '../catalogue';

const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

interface Entry {
  product: Product;
  name: string[];
  words: string[];
}

const entries: Entry[] = products.map((product) => {
  const details = [
    ...(product.breadcrumb ?? []).map(({ name }) => name),
    ...(product.multivariants?.attributes?.possible_combinations?.color ?? []),
    ...product.variants.flatMap(({ sku, attributes }) => [
      sku,
      ...(attributes ?? []).map(({ attribute_option }) => attribute_option?.option_value ?? ''),
    ]),
  ];
  return { product, name: wordsOf(product.name), words: wordsOf(details.join(' ')) };
});

const knownWords = [...new Set(entries.flatMap(({ name, words }) => [...name, ...words]))];

/** Whether one letter is missing, added or wrong, or two neighbours are swapped. */
function isMistyped(typedWord: string, meantWord: string): boolean {
  let index = 0;
  while (index < typedWord.length && typedWord[index] === meantWord[index]) index += 1;
  const [one, other] = [typedWord.slice(index), meantWord.slice(index)];
  return (
    one.slice(1) === other ||
    one === other.slice(1) ||
    one.slice(1) === other.slice(1) ||
    (one[0] === other[1] && one[1] === other[0] && one.slice(2) === other.slice(2))
  );
}

/** If no product has the typed word, the most similar one that some product has. */
function correctWord(word: string): string {
  if (word.length < 4 || knownWords.some((each) => each.startsWith(word))) return word;
  return knownWords.find((each) => each.length > 3 && isMistyped(word, each)) ?? word;
}

/** Words in the name count more than others. The beginning of a word is enough. */
function relevance({ name, words }: Entry, wantedWords: string[]) {
  const scores = wantedWords.map((word) => {
    if (name.some((each) => each.startsWith(word))) return 2;
    return words.some((each) => each.startsWith(word)) ? 1 : 0;
  });
  return {
    complete: !scores.includes(0),
    score: scores.reduce<number>((sum, each) => sum + each, 0),
  };
}

/**
 * The products that match a keyword, the best match first. If none has all of its words, those with
 * some of them.
 */
export function findByKeyword(keyword: string): Product[] {
  const wantedWords = wordsOf(keyword).map(correctWord);
  if (!wantedWords.length) return products;
  const matches = entries
    .map((entry) => ({ product: entry.product, ...relevance(entry, wantedWords) }))
    .filter(({ score }) => score > 0);
  const complete = matches.filter((each) => each.complete);
  return (complete.length ? complete : matches)
    .sort((one, other) => other.score - one.score)
    .map(({ product }) => product);
}

/** What a product is called without its brand and series: "sofa 3 dudukan". */
const nounOf = ({ name }: Product) => name.split(' ').slice(2).join(' ').toLowerCase();

/** Longer keywords to suggest while a shopper types. */
export function suggestionsFor(keyword: string): string[] {
  const foundProducts = findByKeyword(keyword);
  const nouns = foundProducts.map(nounOf);
  const withColour = foundProducts.map(
    (product) =>
      `${nounOf(product)} ${product.variants[0]?.attributes?.[0]?.attribute_option?.option_value}`,
  );
  const withBrand = foundProducts.map((product) => `${nounOf(product)} ${product.brand?.name}`);
  const suggestions = [...new Set([...nouns, ...withColour, ...withBrand])];
  return suggestions
    .map((text) => text.toLowerCase())
    .filter((text) => text !== keyword.toLowerCase())
    .slice(0, 8);
}
