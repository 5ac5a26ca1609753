import { onUnsure } from '@/http/lostAnswers';
import { nextTry } from '@/http/nextTry';
import { firstScreen } from '@/kit/loading/firstScreen';
import { showToast } from '@/kit/toast/toasts';
import { appState } from '@/platform/appState';
import { featureFlags } from '@/platform/featureFlags';
import { remoteConfig } from '@/platform/remoteConfig';
import CartActions from '@/store/cart';
import ConfigCatActions from '@/store/configCat';
import RemoteConfigActions from '@/store/remoteConfig';
import { restored } from '@/store/restore';
import UserActions from '@/store/user';
import { store } from './runningStore';

/** Refetches the persisted records: screens show them at once, but they may be stale. */
async function refetchPersisted() {
  await restored;
  const { user, member, voucher, onlineVoucher, wishlist } = store.getState().user;
  await firstScreen.whenOver();
  store.dispatch(CartActions.cartServer());
  if (!store.getState().auth.user) return;
  if (user) store.dispatch(UserActions.userRequest());
  if (member.point !== undefined) store.dispatch(UserActions.userMemberRequest());
  if ('arrvoucher' in voucher) store.dispatch(UserActions.userVoucherRequest());
  if (onlineVoucher) store.dispatch(UserActions.userOnlineVoucherRequest());
  if (wishlist) store.dispatch(UserActions.userGetAllWishlistRequest());
}

/** Loads the feature flags. No button loads them again, so a failed request is retried. */
async function loadFlags() {
  for (let failures = 1; !(await featureFlags.load()); failures += 1) await nextTry(failures);
}

/** Keeps the store up to date with outside services; returns a function that stops this. */
export function followServices() {
  const unsubscribers = [
    onUnsure(showToast),
    featureFlags.onChange((flags) => store.dispatch(ConfigCatActions.ConfigCatSetup(flags))),
    remoteConfig.onChange((config) =>
      store.dispatch(RemoteConfigActions.RemoteConfigSetup(config)),
    ),
    appState.onChange((isActive) => {
      if (isActive) featureFlags.load();
    }),
  ];
  refetchPersisted();
  loadFlags();
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}
