import { firstScreen } from './library/firstScreen';
import { appState } from './platform/appState';
import { featureFlags } from './platform/featureFlags';
import { remoteConfig } from './platform/remoteConfig';
import { store } from './store';
import CartActions from './store/cart';
import ConfigCatActions from './store/configCat';
import RemoteConfigActions from './store/remoteConfig';

/** Brings what outside services hold for the app into the store; returns what ends it. */
export function followServices() {
  const ends = [
    featureFlags.onChange((flags) => store.dispatch(ConfigCatActions.ConfigCatSetup(flags))),
    remoteConfig.onChange((all) => store.dispatch(RemoteConfigActions.RemoteConfigSetup(all))),
    appState.onChange((isActive) => {
      if (isActive) featureFlags.load();
    }),
  ];
  // The cart that the phone has kept may have changed since.
  firstScreen.whenOver().then(() => store.dispatch(CartActions.cartServer()));
  featureFlags.load();
  return () => {
    for (const end of ends) end();
  };
}
