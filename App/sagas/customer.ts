import { put, select } from 'redux-saga/effects';
import { forgetHints } from '@/http/hintIfLost';
import { nextTry } from '@/http/nextTry';
import { forgetChanges } from '@/http/openChanges';
import { failedForNow } from '@/http/outcome';
import { eventCollector } from '@/platform/eventCollector';
import { notifications } from '@/platform/notifications';
import { measurement, moengageLogout } from '@/shop/analytics';
import { paymentCart } from '@/shop/paymentCart';
import AuthActions from '@/store/auth';
import { CUSTOMER_CHANGED, type customerChanged } from '@/store/customer';
import { keptValues } from '@/store/kept';
import type { RootState } from '@/store/records';
import UserActions from '@/store/user';
import type { DeviceRegistration } from '@/types/account';
import { isSameId } from '@/types/readers';
import { endCartChanges } from './ownCart';
import { baseListenInOrder, listen, type Watcher, write } from './workers';

/** Ends what the phone and outside services know of a customer who has left. */
function forgetCustomer() {
  notifications.dismissAll().catch(() => {});
  measurement.forgetCustomer();
  eventCollector.forgetCustomer();
  moengageLogout();
  paymentCart.forget();
  keptValues.qrRenewal.forget();
  forgetHints();
  forgetChanges();
  endCartChanges();
}

/**
 * An older version may have left one customer's record beside the token of another one. The back end
 * answers for the token, so nobody is signed in then.
 */
const checkOwner: Watcher = () => [
  listen(UserActions.userSuccess, function* check({ user }) {
    const { auth }: RootState = yield select();
    const isOther = auth.user && !isSameId(auth.user.customer_id, user.customer_id);
    if (isOther && user.customer_id) yield put(AuthActions.authLogout());
  }),
];

/** All that follows a change of the customer. What lies in the store is `customerBound` instead. */
const followCustomer: Watcher = () => {
  let device: DeviceRegistration | undefined;
  return [
    listen(AuthActions.authSetDeviceTokenRequest, ({ data }) => {
      device = data;
      return undefined;
    }),
    {
      types: [CUSTOMER_CHANGED],
      serve: function* follow(action) {
        if ((action as ReturnType<typeof customerChanged>).hasLeft) forgetCustomer();
        // Else the messages for the last customer would go on coming to this phone.
        if (device) yield put(AuthActions.authSetDeviceTokenRequest(device));
      },
    },
  ];
};

export const customerWatchers = [
  checkOwner,
  followCustomer,
  baseListenInOrder([
    write(AuthActions.authSetDeviceTokenRequest, {
      ask: async (api, { data }, _state, isNewest) => {
        let response = await api.registerDevice(data);
        for (let failures = 1; failedForNow(response); failures += 1) {
          await nextTry(failures);
          if (!isNewest()) break;
          response = await api.registerDevice(data);
        }
        return response;
      },
      success: AuthActions.authSetDeviceTokenSuccess,
      failure: () => [],
    }),
  ]),
];
