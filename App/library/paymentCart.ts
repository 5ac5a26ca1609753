import { storage } from '@/platform/storage';

const KEY = 'payment_cart_id';

/**
 * The id under which the payment service knows the shopper's cart, from its hand-over to its end.
 * Without it the next hand-over gets a new one, so a phone that can't store it pays all the same.
 */
export const paymentCart = {
  id: () => storage.getItem(KEY).catch(() => null),
  keep: async (id?: string) => {
    if (id) await storage.setItem(KEY, id).catch(() => {});
  },
  forget: () => storage.removeItem(KEY).catch(() => {}),
};
