/** What a table holds for a word from outside: "constructor" stands in none. */
export const entryOf = <Value>(
  table: Partial<Record<string, Value>> | undefined,
  word: string | undefined,
): Value | undefined =>
  table && word !== undefined && Object.hasOwn(table, word) ? table[word] : undefined;
