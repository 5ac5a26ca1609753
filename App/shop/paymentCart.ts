import { createVisit } from '@/http/visit';
import { keptText } from '@/platform/keep';

const kept = keptText('payment_cart_id');

const visit = createVisit();

/**
 * The id under which the payment service knows the shopper's cart, from its hand-over to its end.
 * Without it the next hand-over gets a new one, so a phone that can't store it pays all the same.
 */
export const paymentCart = {
  id: async () => (await kept.read()) ?? null,
  /** Gives what keeps the id of a hand-over that begins now, unless its customer has left by then. */
  keeper() {
    const isOpen = visit.begin();
    return async (id?: string) => {
      if (id && isOpen()) await kept.write(id);
    };
  },
  forget() {
    visit.end();
    return kept.forget();
  },
  /** Forgets it for as long as its customer is away: what this gives back keeps it again, unless it was paid. */
  pause() {
    const left = kept.read();
    paymentCart.forget();
    const keep = paymentCart.keeper();
    return async () => keep((await left) ?? undefined);
  },
  /** Hears that it was paid, or that its customer has left. */
  onEnd: visit.onEnd,
};
