import type { RootState } from '@/store/records';

type Total = 'total_qty' | 'total_qty_item';

/** Reads the first of these totals that the cart has; without one, its lines are added up. */
const countBy =
  (...totals: Total[]) =>
  ({ cart: { data } }: RootState): number =>
    totals.map((total) => data?.[total]).find((count) => count !== undefined) ??
    (data?.items ?? []).reduce((count, { qty_ordered }) => count + Number(qty_ordered), 0);

/** The number on the cart's badge. */
export const cartCount = countBy('total_qty', 'total_qty_item');

/** The number on the home tab's badge, which prefers the other total. */
export const homeCartCount = countBy('total_qty_item', 'total_qty');
