/** The records whose field contains the keyword, which is plain text and no pattern. */
export function filterByKeyword<Item extends object>(
  list: readonly Item[] | null | undefined,
  keyword: string,
  key: keyof Item & string,
  ignoreCase?: boolean,
): Item[] {
  const comparable = (value: unknown) => {
    const text = String(value ?? '');
    return ignoreCase ? text.toLowerCase() : text;
  };
  return (list ?? []).filter((item) => comparable(item[key]).includes(comparable(keyword)));
}

export const ItemFilter = filterByKeyword;

export const caseInsensitiveFilter = <Item extends object>(
  list: readonly Item[] | null | undefined,
  keyword: string,
  key: keyof Item & string,
) => filterByKeyword(list, keyword, key, true);

/** A new list with another value at one index. */
export const ReplaceArray = <Item>(list: readonly Item[], index: number, value: Item): Item[] =>
  list.map((item, itemIndex) => (itemIndex === index ? value : item));

/** Removes the value from the list, or adds it at the end. */
export const toggleValue = (values: string[], value: string): string[] =>
  values.includes(value) ? values.filter((each) => each !== value) : [...values, value];

/** Splits a list into lists of `size` entries; the last one may be shorter. */
export const chunks = <Item>(list: readonly Item[], size: number): Item[][] =>
  list.length && size > 0 ? [list.slice(0, size), ...chunks(list.slice(size), size)] : [];

/** Compares dates of the back end, much faster than `localeCompare` on phones. */
export const compareTexts = (one: string, other: string): number =>
  one === other ? 0 : one < other ? -1 : 1;
