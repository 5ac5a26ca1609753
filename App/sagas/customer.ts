import { createSession, customerSession } from '@/http/customerSession';
import { sendUntilAnswered } from '@/http/sendUntilAnswered';
import { invalidateTags } from '@/http/tags';
import { notifications } from '@/platform/notifications';
import { measurement, moengageLogout } from '@/shop/analytics';
import AuthActions from '@/store/auth';
import { CUSTOMER_CHANGED, type customerChanged } from '@/store/customer';
import { keptValues } from '@/store/kept';
import { missingRequests } from '@/store/missingRequests';
import UserActions from '@/store/user';
import type { DeviceRegistration } from '@/types/account';
import { isSameId } from '@/types/readers';
import { listen, serveChange, type Watcher } from './workers';

/** Makes the phone and outside services forget a customer who has left. */
function forgetCustomer() {
  customerSession.end();
  notifications.dismissAll().catch(() => {});
  measurement.forgetCustomer();
  moengageLogout();
  keptValues.qrRenewal.forget();
}

/**
 * The phone may have stored the record of one customer and the token of another. The profile
 * belongs to the token's owner: if it isn't that of the record, the app signs out.
 */
const checkOwner = listen(UserActions.userSuccess, ({ user }, { auth }) => {
  const isOther = auth.user && !isSameId(auth.user.customer_id, user.customer_id);
  return isOther && user.customer_id ? AuthActions.authLogout() : null;
});

/** What a change of the customer needs, besides the reset of the `customerBound` records. */
const followCustomer: Watcher = ({ dispatch, getState }) => [
  {
    types: [CUSTOMER_CHANGED],
    serve(action) {
      if ((action as ReturnType<typeof customerChanged>).hasLeft) forgetCustomer();
      // Without this, the phone would still get the messages for the last customer.
      if (device) dispatch(AuthActions.authSetDeviceTokenRequest(device));
      for (const request of missingRequests(getState())) dispatch(request);
      // A customer is offered other deals than a guest.
      invalidateTags(['deals']);
    },
  },
];

/** The last registration of this phone for the shop's messages. */
let device: DeviceRegistration | undefined;
/** Each registration ends the one before: a late retry of that would undo the newer one. */
const registration = createSession();

export const customerWatchers = [
  checkOwner,
  followCustomer,
  serveChange(AuthActions.authSetDeviceTokenRequest, {
    ask: (api, { data }) => {
      device = data;
      registration.end();
      return sendUntilAnswered(() => api.registerDevice(data), registration.createCheck());
    },
    // The answer may contain a token of the back end's own, or none.
    success: (answer, { data }) =>
      AuthActions.authSetDeviceTokenSuccess(answer?.device_token ? answer : data),
    failure: () => [],
  }),
];
