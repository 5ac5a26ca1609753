import type { ReturnOrderItem, ReturnStatusItem } from '@/types/returns';

/**
 * The numbers of the "Buy X Get Y" promotion, or null when the item has no free items. The note in
 * `FreeItems` shows the same two the other way round.
 */
export const promoOf = ({ promo_items, discount_step }: ReturnOrderItem | ReturnStatusItem) =>
  promo_items.length
    ? {
        buy: promo_items.reduce((sum, { discount_item_qty = 0 }) => sum + discount_item_qty, 0),
        get: discount_step,
      }
    : null;
