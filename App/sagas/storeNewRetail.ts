import { failedForNow, succeeded, successWith } from '@/http/outcome';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import { keptValues } from '@/store/kept';
import StoreDataActions from '@/store/storeData';
import StoreNewRetailActions from '@/store/storeNewRetail';
import { baseListen, listen, type Watcher } from './workers';

/** Going back to the usual kind of cart ends the store visit. */
const endVisit = [
  StoreNewRetailActions.setStoreNewRetail(null),
  StoreDataActions.removeStoreData(),
].map((end) => listen(CartActions.cartTypeRequest, () => end));

export const storeNewRetailWatchers: Watcher[] = [
  baseListen(
    StoreNewRetailActions.retrieveStoreNewRetail,
    {
      ask: async (api, { data }) => {
        const response = await api.getStoreNewRetail(data);
        if (succeeded(response)) await keptValues.storeVisit.forget();
        return response;
      },
      success: (store) => [
        StoreDataActions.removeStoreData(),
        StoreNewRetailActions.storeNewRetailSuccess(store),
      ],
      failure: (text, _request, response) =>
        StoreNewRetailActions.storeNewRetailFailure(text, failedForNow(response)),
    },
    [StoreNewRetailActions.getStoreNewRetail],
  ),
  // Answers from the stored check-in without asking the back end: a lost connection doesn't end the
  // visit.
  baseListen(StoreNewRetailActions.getStoreNewRetail, {
    ask: async (_api, _request, { storeNewRetail }) => successWith(storeNewRetail.data),
    success: StoreNewRetailActions.storeNewRetailSuccess,
    failure: (text) => StoreNewRetailActions.storeNewRetailFailure(text),
  }),
  ...endVisit,
  // Outside of a store, the stored visit only tells which store the cart belongs to. That ends, too,
  // when the record is removed.
  listen(StoreDataActions.removeStoreData, (_, { storeNewRetail }) => {
    if (!storeNewRetail.data) keptValues.storeVisit.forget();
    return null;
  }),
  // Once the cart is paid, what comes into it next isn't from this store visit.
  ({ dispatch }) => [paymentCart.onEnd(() => dispatch(StoreDataActions.removeStoreData()))],
];
