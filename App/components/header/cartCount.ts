import type { RootState } from '@/store/records';

/** How many pieces lie in the cart; one that doesn't say so is counted. */
export const cartCount = ({ cart: { data } }: RootState): number =>
  data?.total_qty ??
  data?.total_qty_item ??
  (data?.items ?? []).reduce((count, { qty_ordered }) => count + Number(qty_ordered), 0);
