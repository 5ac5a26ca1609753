import CartActions from '@/store/cart';
import { handoverSteps } from '../cart';
import { makeCart } from '../ownCart';
import { serveChange } from '../workers';

export const externalCartWatchers = [
  serveChange(CartActions.cartCreateRequest, {
    ask: (api) => makeCart(api),
    success: CartActions.cartCreateSuccess,
    failure: (message, _request, { data }) =>
      CartActions.cartCreateFailure({ message, code: data?.errors?.code }),
  }),
  serveChange(CartActions.cartPaymentRequest, handoverSteps),
];
