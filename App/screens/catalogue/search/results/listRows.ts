import type { ListedHit, SearchBanner } from '@/types/search';

/** What a list shows: products in columns, anything else across all of them. */
export type Row =
  | { type: 'product'; hit: ListedHit }
  /** An empty row that a rule of the search service reserves for a banner. */
  | { type: 'banner' }
  /** The question whether the search has helped. */
  | { type: 'feedback' };

/** The question comes after this many cells and takes the next four. */
const BEFORE_FEEDBACK = 40;
const FEEDBACK = 4;

/** Keeps one row object for each product, so that further pages don't render its card again. */
const rowOfHit = new WeakMap<ListedHit, Row>();

function productRow(hit: ListedHit): Row {
  const row = rowOfHit.get(hit) ?? { type: 'product', hit };
  rowOfHit.set(hit, row);
  return row;
}

/**
 * The products with the banners and the question between them. Whatever belongs after the last
 * loaded product is left out until more have loaded.
 */
export function rowsOf(hits: ListedHit[], banners: SearchBanner[], columns: number): Row[] {
  // A banner above all would take the place of the text that nothing was found.
  if (!hits.length) return [];
  const cells: (Row | null)[] = hits.map(productRow);
  const insert = (row: Row, position: number, size: number) => {
    if (position <= cells.length) cells.splice(position, 0, row, ...Array(size - 1).fill(null));
  };
  banners.forEach(({ after_row }, index) => {
    insert({ type: 'banner' }, (Number(after_row) + index) * columns, columns);
  });
  insert({ type: 'feedback' }, BEFORE_FEEDBACK, FEEDBACK);
  return cells.filter((cell) => cell !== null);
}
