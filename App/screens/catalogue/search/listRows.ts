import type { ListedHit, SearchBanner } from '@/types/search';

export type Row =
  | { type: 'product'; hit: ListedHit }
  | { type: 'banner'; banner: SearchBanner }
  /** The question whether the search has helped. */
  | { type: 'feedback' };

/** So many cells of the grid come before the question. */
const BEFORE_FEEDBACK = 40;

/**
 * The products with what lies across all columns between them: each banner after as many rows of
 * products as it says, and the question.
 */
export function rowsOf(hits: ListedHit[], banners: SearchBanner[], columns: number): Row[] {
  const rows: Row[] = [];
  let cells = 0;
  const ask = () => {
    if (cells !== BEFORE_FEEDBACK) return;
    rows.push({ type: 'feedback' });
    cells += columns;
  };
  for (let at = 0; at <= hits.length; at += 1) {
    for (const banner of banners)
      if (banner.after_row && banner.after_row * columns === at) {
        ask();
        rows.push({ type: 'banner', banner });
        cells += columns;
      }
    ask();
    const hit = hits[at];
    if (hit) {
      rows.push({ type: 'product', hit });
      cells += 1;
    }
  }
  return rows;
}
