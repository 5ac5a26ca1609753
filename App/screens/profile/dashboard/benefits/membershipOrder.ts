import { purchaseLink } from '@/components/membership/purchaseLink';
import AppConfig from '@/config/AppConfig';
import { changeOf } from '@/shop/cartLines';
import { MEMBERSHIP } from '@/shop/memberships';
import type { CartItem, CartLine, LineChange } from '@/types/cart';
import type { UserProfile } from '@/types/customer';

const membership = (user: UserProfile | null): CartLine => ({
  sku: MEMBERSHIP,
  qty_ordered: 1,
  is_checked: true,
  is_product_scanned: 0,
  utm_parameter: purchaseLink({
    page: `${AppConfig.baseURLmobile}checkout`,
    sku: MEMBERSHIP,
    user,
  }),
  shipping: {
    pickup: { pickup_code: 'pickup_HO_NWK' },
    delivery_method: 'pickup',
    store_code: 'H300',
  },
});

/**
 * The lines that put a membership into a cart. The payment refuses lines whose quantity exceeds
 * the stock, so these are unticked. A membership left from an earlier attempt isn't bought twice.
 */
export function membershipOrder(
  items: readonly CartItem[],
  user: UserProfile | null,
): LineChange[] {
  const untickedLines = items
    .filter(
      ({ sku, max_qty = 0, qty_ordered }) => sku !== MEMBERSHIP && max_qty < Number(qty_ordered),
    )
    .map((line) => changeOf(line, { is_checked: false }));
  const line = membership(user);
  const isThere = items.some(({ sku }) => sku === MEMBERSHIP);
  // The line may be the previous customer's, so it is sent again. With `shipping`, the back end
  // would add a second one.
  return [...untickedLines, isThere ? { ...line, shipping: undefined } : line];
}
