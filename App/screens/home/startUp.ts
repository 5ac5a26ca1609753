import type { Dispatch } from 'redux';
import { firstScreen } from '@/kit/loading/firstScreen';
import { prepareScreens } from '@/navigation/likelyScreens';
import { navigateParamLinking } from '@/navigation/links/DynamicLinks';
import {
  configPushNotification,
  ListenFirebaseMessage,
  ListenIosOpenForeground,
} from '@/navigation/notifications/PushNotifications';
import { deviceDetails } from '@/platform/deviceDetails';
import { linkSource } from '@/platform/linkSource';
import { notifications } from '@/platform/notifications';
import { algoliaInitClientInstance } from '@/shop/search/client';
import AuthActions from '@/store/auth';
import InspirationActions from '@/store/inspiration';
import LogActions from '@/store/log';
import UserActions from '@/store/user';

/** Phones of this brand have no cloud messages. */
const WITHOUT_MESSAGES = 'HUAWEI';

/** Carts and the back end know the phone by the token that its messages go to. */
async function registerDevice(dispatch: Dispatch) {
  const device_token = await notifications.token();
  if (!device_token) return;
  dispatch(UserActions.userDeviceTokenSave(device_token));
  dispatch(AuthActions.authSetDeviceTokenRequest({ device_token }));
}

const followed = new Set<string>();

function follow(link: string) {
  followed.add(link);
  navigateParamLinking(link);
}

/** What the app still has to begin once its first screen stands; no step waits for another. */
export function finishStartUp(dispatch: Dispatch) {
  const endLinks = linkSource.subscribe(follow);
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
  return endLinks;
}

/**
 * Opens the link that started the app, once. After the back key has closed the app, Android may
 * start it by another link while its script still runs.
 */
export async function routeOpeningLink() {
  const link = await linkSource.getInitialURL().catch(() => null);
  if (link && !followed.has(link)) follow(link);
}
