import type { RootState } from '@/store/records';

/** How many pieces are in the cart. Without a total, its lines are added up. */
export const cartCount = ({ cart: { data } }: RootState): number =>
  data?.total_qty ??
  data?.total_qty_item ??
  (data?.items ?? []).reduce((count, { qty_ordered }) => count + Number(qty_ordered), 0);
