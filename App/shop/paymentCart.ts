import { createSession, customerSession } from '@/http/customerSession';
import { readSession } from '@/http/token';
import { keptText } from '@/platform/keep';
import { isSameId } from '@/types/readers';

const storedId = keptText('payment_cart_id');
/**
 * The id of the customer whose cart it is, empty for a guest. Older versions didn't store it, or
 * stored it in `storedId`, behind the id of the cart.
 */
const storedOwnerId = keptText('payment_cart_owner');

const session = createSession();
customerSession.onEnd(session.end);

/**
 * The id of the shopper's cart at the payment service, from its hand-over until `forget`. A cart
 * with two ids could be paid twice: so the id is kept after a sign-out and a restart, but is valid
 * for its customer alone. If the phone can't store it, the shopper can pay all the same, and the
 * next hand-over gets a new id.
 */
export const paymentCart = {
  async id(): Promise<string | null> {
    const [text, storedOwner, { owner }] = await Promise.all([
      storedId.read(),
      storedOwnerId.read(),
      readSession(),
    ]);
    const [id, cartOwner = storedOwner] = text?.split(' ') ?? [];
    return id && (!cartOwner || isSameId(cartOwner, owner)) ? id : null;
  },
  /**
   * Returns a function that stores the id of a hand-over, unless the cart was paid or its customer
   * has signed out since this call.
   */
  keeper() {
    const isSameSession = session.createCheck();
    return async (id?: string) => {
      const { owner = '' } = await readSession();
      if (id && isSameSession())
        await Promise.all([storedOwnerId.write(`${owner}`), storedId.write(id)]);
    };
  },
  forget() {
    session.end();
    return Promise.all([storedId.forget(), storedOwnerId.forget()]);
  },
  /** Adds a listener that runs when the cart was paid, or when its customer has signed out. */
  onEnd: session.onEnd,
};
