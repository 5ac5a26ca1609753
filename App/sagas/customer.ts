import { haveChanged } from '@/http/subjects';
import { untilHeard } from '@/http/untilHeard';
import { createVisit, customerVisit } from '@/http/visit';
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

/** Ends what the phone and outside services know of a customer who has left. */
function forgetCustomer() {
  customerVisit.end();
  notifications.dismissAll().catch(() => {});
  measurement.forgetCustomer();
  moengageLogout();
  keptValues.qrRenewal.forget();
}

/**
 * The phone may have kept one customer's record beside the token of another one. The back end answers for
 * the token, so nobody is signed in then.
 */
const checkOwner = listen(UserActions.userSuccess, ({ user }, { auth }) => {
  const isOther = auth.user && !isSameId(auth.user.customer_id, user.customer_id);
  return isOther && user.customer_id ? AuthActions.authLogout() : null;
});

/** All that follows a change of the customer. What lies in the store is `customerBound` instead. */
const followCustomer: Watcher = ({ dispatch, getState }) => [
  {
    types: [CUSTOMER_CHANGED],
    serve(action) {
      if ((action as ReturnType<typeof customerChanged>).hasLeft) forgetCustomer();
      // Else the messages for the last customer would go on coming to this phone.
      if (device) dispatch(AuthActions.authSetDeviceTokenRequest(device));
      for (const request of missingRequests(getState())) dispatch(request);
      // A customer is offered other deals than a guest.
      haveChanged(['deals']);
    },
  },
];

/** What the shop needs to send messages to this phone, as it was last asked for. */
let device: DeviceRegistration | undefined;
/** Ends with the next registration. An older one, for whoever was here before, would take the messages back. */
const registration = createVisit();

export const customerWatchers = [
  checkOwner,
  followCustomer,
  serveChange(AuthActions.authSetDeviceTokenRequest, {
    ask: (api, { data }) => {
      device = data;
      registration.end();
      return untilHeard(() => api.registerDevice(data), registration.begin());
    },
    // The back end may know the phone by a token of its own, or say nothing of it.
    success: (answer, { data }) =>
      AuthActions.authSetDeviceTokenSuccess(answer?.device_token ? answer : data),
    failure: () => [],
  }),
];
