import { storage } from '@/platform/storage';

const KEY = 'payment_cart_id';

/** The id under which the payment service knows the shopper's cart, from its hand-over to its end. */
export const paymentCart = {
  id: () => storage.getItem(KEY),
  keep: async (id?: string) => {
    if (id) await storage.setItem(KEY, id);
  },
  forget: () => storage.removeItem(KEY),
};
