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
 * The phone may have kept one customer's record beside the token of another one. The profile is
 * that of the token's owner: where the two differ, nobody stays signed in.
 */
const checkOwner = listen(UserActions.userSuccess, ({ user }, { auth }) => {
  const isOther = auth.user && !isSameId(auth.user.customer_id, user.customer_id);
  return isOther && user.customer_id ? AuthActions.authLogout() : null;
});

/** What else follows a change of the customer; `customerBound` records reset by themselves. */
const followCustomer: Watcher = ({ dispatch, getState }) => [
  {
    types: [CUSTOMER_CHANGED],
    serve(action) {
      if ((action as ReturnType<typeof customerChanged>).hasLeft) forgetCustomer();
      // Else the messages for the last customer would go on coming to this phone.
      if (device) dispatch(AuthActions.authSetDeviceTokenRequest(device));
      for (const request of missingRequests(getState())) dispatch(request);
      // A customer is offered other deals than a guest.
      invalidateTags(['deals']);
    },
  },
];

/** The last registration of this phone for the shop's messages. */
let device: DeviceRegistration | undefined;
/** Ends with the next registration: a late retry of an older one would undo the newer one. */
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
    // The back end may know the phone by a token of its own, or say nothing of it.
    success: (answer, { data }) =>
      AuthActions.authSetDeviceTokenSuccess(answer?.device_token ? answer : data),
    failure: () => [],
  }),
];
