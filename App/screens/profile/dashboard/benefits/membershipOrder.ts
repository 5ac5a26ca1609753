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
 * The lines that put a membership into a cart. The payment takes no line that asks for more than
 * there is, so such lines wait; a membership that a former attempt has left is not bought twice.
 */
export function membershipOrder(
  items: readonly CartItem[],
  user: UserProfile | null,
): LineChange[] {
  const waiting = items
    .filter(
      ({ sku, max_qty = 0, qty_ordered }) => sku !== MEMBERSHIP && max_qty < Number(qty_ordered),
    )
    .map((line) => changeOf(line, { is_checked: false }));
  const line = membership(user);
  const isThere = items.some(({ sku }) => sku === MEMBERSHIP);
  // It may be from the customer before. With a way of delivery, the back end would add another one.
  return [...waiting, isThere ? { ...line, shipping: undefined } : line];
}
