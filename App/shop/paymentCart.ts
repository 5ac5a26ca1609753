import { readSession } from '@/http/token';
import { createVisit, customerVisit } from '@/http/visit';
import { keptText } from '@/platform/keep';
import { isSameId } from '@/types/readers';

const kept = keptText('payment_cart_id');
/** Nobody for a guest's cart. Older versions have kept the id alone, or both in its place. */
const keptOwner = keptText('payment_cart_owner');

const visit = createVisit();
customerVisit.onEnd(visit.end);

/**
 * The id under which the payment service knows the shopper's cart, from its hand-over to its end. A cart with
 * two ids could be paid twice, so it outlives the sign-in and the app, but counts for its customer alone.
 * Without it the next hand-over gets a new one, so a phone that can't store it pays all the same.
 */
export const paymentCart = {
  async id(): Promise<string | null> {
    const [text, by, { owner }] = await Promise.all([kept.read(), keptOwner.read(), readSession()]);
    const [id, of = by] = text?.split(' ') ?? [];
    return id && (!of || isSameId(of, owner)) ? id : null;
  },
  /** Gives what keeps the id of a hand-over that begins now, unless its customer has left by then. */
  keeper() {
    const isOpen = visit.begin();
    return async (id?: string) => {
      const { owner = '' } = await readSession();
      if (id && isOpen()) await Promise.all([keptOwner.write(`${owner}`), kept.write(id)]);
    };
  },
  forget() {
    visit.end();
    return Promise.all([kept.forget(), keptOwner.forget()]);
  },
  /** Hears that it was paid, or that its customer has left. */
  onEnd: visit.onEnd,
};
