import type { ReturnOrderItem, ReturnStatusItem } from '@/types/returns';

/** The promotion that gave an item its free ones; null when there are none. */
export const promoOf = ({ promo_items, discount_step }: ReturnOrderItem | ReturnStatusItem) =>
  promo_items.length
    ? {
        buy: promo_items.reduce((sum, { discount_item_qty = 0 }) => sum + discount_item_qty, 0),
        get: discount_step,
      }
    : null;
