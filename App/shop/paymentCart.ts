import { createSession, customerSession } from '@/http/customerSession';
import { readSession } from '@/http/token';
import { keptText } from '@/platform/keep';
import { isSameId } from '@/types/readers';

const storedId = keptText('payment_cart_id');
/** A customer's id, empty for a guest. Older versions kept none, or both ids in `storedId`. */
const keptOwner = keptText('payment_cart_owner');

const session = createSession();
customerSession.onEnd(session.end);

/**
 * The id of the shopper's cart at the payment service, from its hand-over to its end. A cart with
 * two ids could be paid twice, so the id outlives the sign-in and the app, but counts for its
 * customer alone. A phone that can't store it pays all the same: the next hand-over gets a new one.
 */
export const paymentCart = {
  async id(): Promise<string | null> {
    const [text, storedOwner, { owner }] = await Promise.all([
      storedId.read(),
      keptOwner.read(),
      readSession(),
    ]);
    const [id, cartOwner = storedOwner] = text?.split(' ') ?? [];
    return id && (!cartOwner || isSameId(cartOwner, owner)) ? id : null;
  },
  /** Gives a function to keep a hand-over's id, unless its customer has left since this call. */
  keeper() {
    const isSameSession = session.createCheck();
    return async (id?: string) => {
      const { owner = '' } = await readSession();
      if (id && isSameSession())
        await Promise.all([keptOwner.write(`${owner}`), storedId.write(id)]);
    };
  },
  forget() {
    session.end();
    return Promise.all([storedId.forget(), keptOwner.forget()]);
  },
  /** Hears that it was paid, or that its customer has left. */
  onEnd: session.onEnd,
};
