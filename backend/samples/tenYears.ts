import { products } from '../catalogue';
import { receiptsOf } from './receipts';
import { rina } from './rina';

const PURCHASES = 800;
const DAYS_BETWEEN = 4;

/**
 * Rina's account after ten years: each variant of the shop is on the wishlist, and there are 800
 * purchases in stores. Tests of long lists pass it to `backend.patch`.
 */
export const tenYears = (now: Date) => ({
  customers: {
    [rina.customer_id]: {
      wishlist: products.flatMap(({ variants }) => variants.map(({ sku }) => sku)),
    },
  },
  receipts: receiptsOf(
    Array.from({ length: PURCHASES }, (_, index) => ({
      no: `R15${String(10_000 + index)}`,
      age: 200 + index * DAYS_BETWEEN,
      store: index % 3 ? 'north' : 'south',
      lines: [[index, 1 + (index % 4)]],
      deliveries: index % 5 ? undefined : ['3'],
    })),
    now,
  ),
});
