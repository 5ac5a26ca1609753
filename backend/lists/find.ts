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
  const about = [
    ...(product.breadcrumb ?? []).map(({ name }) => name),
    ...(product.multivariants?.attributes?.possible_combinations?.color ?? []),
    ...product.variants.flatMap(({ sku, attributes }) => [
      sku,
      ...(attributes ?? []).map(({ attribute_option }) => attribute_option?.option_value ?? ''),
    ]),
  ];
  return { product, name: wordsOf(product.name), words: wordsOf(about.join(' ')) };
});

const known = [...new Set(entries.flatMap(({ name, words }) => [...name, ...words]))];

/** One letter is missing, too many or wrong, or two have changed places. */
function isMistyped(typed: string, meant: string): boolean {
  let at = 0;
  while (at < typed.length && typed[at] === meant[at]) at += 1;
  const [one, other] = [typed.slice(at), meant.slice(at)];
  return (
    one.slice(1) === other ||
    one === other.slice(1) ||
    one.slice(1) === other.slice(1) ||
    (one[0] === other[1] && one[1] === other[0] && one.slice(2) === other.slice(2))
  );
}

/** The known word that was probably meant, if no product has the typed one. */
function corrected(word: string): string {
  if (word.length < 4 || known.some((each) => each.startsWith(word))) return word;
  return known.find((each) => each.length > 3 && isMistyped(word, each)) ?? word;
}

/** A word, or its beginning, counts more in the name than in a category or colour. */
function relevance({ name, words }: Entry, wanted: string[]) {
  const scores = wanted.map((word) => {
    if (name.some((each) => each.startsWith(word))) return 2;
    return words.some((each) => each.startsWith(word)) ? 1 : 0;
  });
  return {
    complete: !scores.includes(0),
    score: scores.reduce<number>((sum, each) => sum + each, 0),
  };
}

/**
 * The products that a keyword means, the most fitting first. When none has all of its words, those
 * with some of them.
 */
export function findByKeyword(keyword: string): Product[] {
  const wanted = wordsOf(keyword).map(corrected);
  if (!wanted.length) return products;
  const found = entries
    .map((entry) => ({ product: entry.product, ...relevance(entry, wanted) }))
    .filter(({ score }) => score > 0);
  const complete = found.filter((each) => each.complete);
  return (complete.length ? complete : found)
    .sort((one, other) => other.score - one.score)
    .map(({ product }) => product);
}

/** What a product is called without its brand and series: "sofa 3 dudukan". */
const nounOf = ({ name }: Product) => name.split(' ').slice(2).join(' ').toLowerCase();

/** Keywords that a shopper may have in mind after the first letters. */
export function suggestionsFor(keyword: string): string[] {
  const found = findByKeyword(keyword);
  const nouns = found.map(nounOf);
  const withColour = found.map(
    (product) =>
      `${nounOf(product)} ${product.variants[0]?.attributes?.[0]?.attribute_option?.option_value}`,
  );
  const withBrand = found.map((product) => `${nounOf(product)} ${product.brand?.name}`);
  const suggestions = [...new Set([...nouns, ...withColour, ...withBrand])];
  return suggestions
    .map((text) => text.toLowerCase())
    .filter((text) => text !== keyword.toLowerCase())
    .slice(0, 8);
}
