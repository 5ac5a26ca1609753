/** Looks up a word from outside among the table's own entries; "constructor" is never one. */
export const entryOf = <Value>(
  table: Partial<Record<string, Value>> | undefined,
  word: string | number | undefined,
): Value | undefined =>
  table && word !== undefined && Object.hasOwn(table, word) ? table[word] : undefined;
