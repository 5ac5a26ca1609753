import { firstScreen } from './library/firstScreen';
import { connection } from './library/http/connection';
import { appState } from './platform/appState';
import { featureFlags } from './platform/featureFlags';
import { remoteConfig } from './platform/remoteConfig';
import { store } from './store';
import CartActions from './store/cart';
import ConfigCatActions from './store/configCat';
import RemoteConfigActions from './store/remoteConfig';

/** How often a cart is asked for after a failure, in milliseconds. */
const AGAIN = 10_000;

/** Loads the cart after any failure, since it may have changed unseen; at the start also when none is known. */
function loadMissedCart(isStart = false) {
  const { data, err, fetching } = store.getState().cart;
  const isMissed = err || (isStart && !data);
  if (isMissed && !fetching && appState.isActive()) store.dispatch(CartActions.cartServer());
}

/**
 * Brings what outside services hold for the app into the store, and the cart that a lost connection
 * or the end of the app has kept from it; returns what ends it.
 */
export function followServices() {
  const timer = setInterval(loadMissedCart, AGAIN);
  const ends = [
    featureFlags.onChange((flags) => store.dispatch(ConfigCatActions.ConfigCatSetup(flags))),
    remoteConfig.onChange((all) => store.dispatch(RemoteConfigActions.RemoteConfigSetup(all))),
    appState.onChange((isActive) => {
      if (isActive) featureFlags.load();
    }),
    connection.onReturn(() => loadMissedCart()),
    () => clearInterval(timer),
  ];
  firstScreen.whenOver().then(() => loadMissedCart(true));
  featureFlags.load();
  return () => {
    for (const end of ends) end();
  };
}
