import type { ListedHit, SearchBanner } from '@/types/search';

/** What a list shows: products in columns, anything else across all of them. */
export type Row =
  | { type: 'product'; hit: ListedHit }
  | { type: 'banner'; banner: SearchBanner }
  | { type: 'recommendation' }
  /** The question whether the search has helped. */
  | { type: 'feedback' };

/** So many cells of the grid come before the question. */
const BEFORE_FEEDBACK = 40;
const BEFORE_RECOMMENDATION = 3;

interface Between {
  /** Each says how many rows of products come before it. */
  banners: SearchBanner[];
  isRecommended: boolean;
  /** Nothing follows: the question comes at the end of a short list. */
  isComplete: boolean;
}

/** The products of a list with what stands between them. */
export function rowsOf(
  hits: ListedHit[],
  { banners, isRecommended, isComplete }: Between,
  columns: number,
): Row[] {
  const rows: Row[] = [];
  let cells = 0;
  let hasAsked = false;
  const ask = (isEnd = false) => {
    if (hasAsked || (cells < BEFORE_FEEDBACK && !isEnd)) return;
    hasAsked = true;
    rows.push({ type: 'feedback' });
    cells += columns;
  };
  const add = (row: Row) => {
    ask();
    rows.push(row);
    cells += row.type === 'product' ? 1 : columns;
  };

  const recommendation = Math.min(BEFORE_RECOMMENDATION * columns, hits.length);
  for (let at = 0; at <= hits.length; at += 1) {
    for (const banner of banners)
      if (Number(banner.after_row) * columns === at) add({ type: 'banner', banner });
    if (isRecommended && at === recommendation) add({ type: 'recommendation' });
    const hit = hits[at];
    if (hit) add({ type: 'product', hit });
  }
  ask(isComplete);
  return rows;
}
