import type { Dispatch } from 'redux';
import { firstScreen } from '@/kit/loading/firstScreen';
import { prepareScreens } from '@/navigation/likelyScreens';
import { followLinks } from '@/navigation/links/DynamicLinks';
import {
  configPushNotification,
  ListenFirebaseMessage,
  ListenIosOpenForeground,
} from '@/navigation/notifications/PushNotifications';
import { deviceDetails } from '@/platform/deviceDetails';
import { notifications } from '@/platform/notifications';
import { algoliaInitClientInstance } from '@/shop/search/client';
import AuthActions from '@/store/auth';
import InspirationActions from '@/store/inspiration';
import LogActions from '@/store/log';
import UserActions from '@/store/user';

/** Phones of this brand lack the Google service that delivers push messages. */
const WITHOUT_MESSAGES = 'HUAWEI';

/** The back end and its carts identify the phone by its push token. */
async function registerDevice(dispatch: Dispatch) {
  const device_token = await notifications.token();
  if (!device_token) return;
  dispatch(UserActions.userDeviceTokenSave(device_token));
  dispatch(AuthActions.authSetDeviceTokenRequest({ device_token }));
}

/** Starts what the app needs only after its first screen; no step waits for another. */
export function finishStartUp(dispatch: Dispatch) {
  const stopFollowingLinks = followLinks();
  firstScreen.whenOver().then(() => {
    dispatch(LogActions.popularSearchRequest());
    dispatch(InspirationActions.inspirationServer());
    notifications.askPermission();
    ListenIosOpenForeground();
    configPushNotification();
    if (deviceDetails.brand !== WITHOUT_MESSAGES) ListenFirebaseMessage();
    registerDevice(dispatch);
    algoliaInitClientInstance();
    prepareScreens();
  });
  return stopFollowingLinks;
}
