import { firstScreen } from './library/firstScreen';
import { connection } from './library/http/connection';
import { appState } from './platform/appState';
import { featureFlags } from './platform/featureFlags';
import { remoteConfig } from './platform/remoteConfig';
import { cartId } from './sagas/cart';
import { store } from './store';
import CartActions from './store/cart';
import ConfigCatActions from './store/configCat';
import RemoteConfigActions from './store/remoteConfig';

/** How often a missed cart is asked for, in milliseconds. */
const AGAIN = 10_000;

let isLoading = false;

/** Loads the phone's cart when it isn't known, and after any failure, since it may have changed unseen. */
async function loadMissedCart() {
  const isUnknown = !store.getState().cart.data && (await cartId());
  const { err, fetching } = store.getState().cart;
  const isMissed = err || isUnknown;
  if (!isMissed || fetching || isLoading || !appState.isActive()) return;
  isLoading = true;
  const end = () => {
    isLoading = false;
  };
  store.dispatch(CartActions.cartServer(undefined, end));
}

/**
 * Brings what outside services hold for the app into the store, and the cart whenever the app has
 * missed it; returns what ends it.
 */
export function followServices() {
  const timer = setInterval(loadMissedCart, AGAIN);
  const ends = [
    featureFlags.onChange((flags) => store.dispatch(ConfigCatActions.ConfigCatSetup(flags))),
    remoteConfig.onChange((all) => store.dispatch(RemoteConfigActions.RemoteConfigSetup(all))),
    appState.onChange((isActive) => {
      if (isActive) featureFlags.load();
    }),
    connection.onReturn(loadMissedCart),
    () => clearInterval(timer),
  ];
  firstScreen.whenOver().then(loadMissedCart);
  featureFlags.load();
  return () => {
    for (const end of ends) end();
  };
}
