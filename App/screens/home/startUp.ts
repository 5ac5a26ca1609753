import type { Dispatch } from 'redux';
import { algoliaInitClientInstance } from '@/library/search/client';
import { navigateParamLinking } from '@/navigation/DynamicLinks';
import { prepareScreens } from '@/navigation/lazyScreen';
import {
  configPushNotification,
  ListenFirebaseMessage,
  ListenIosOpenForeground,
} from '@/navigation/PushNotifications';
import { deviceDetails } from '@/platform/deviceDetails';
import { linkSource } from '@/platform/linkSource';
import { notifications } from '@/platform/notifications';
import InspirationActions from '@/store/inspiration';
import LogActions from '@/store/log';

/** Phones of this brand have no cloud messages. */
const WITHOUT_MESSAGES = 'HUAWEI';

/** The code of the search and of other screens may not hold up the first one. */
const PAUSE = 1000;

/** What the app still has to begin once its first screen stands; no step waits for another. */
export function finishStartUp(dispatch: Dispatch) {
  dispatch(LogActions.popularSearchRequest());
  dispatch(InspirationActions.inspirationServer());
  notifications.askPermission();
  const endLinks = linkSource.subscribe(navigateParamLinking);
  ListenIosOpenForeground();
  configPushNotification();
  if (deviceDetails.brand !== WITHOUT_MESSAGES) ListenFirebaseMessage();
  setTimeout(() => {
    algoliaInitClientInstance();
    prepareScreens();
  }, PAUSE);
  return endLinks;
}

let isOpeningLinkRouted = false;

/** Opens what the app was started for, once in its life. */
export async function routeOpeningLink() {
  if (isOpeningLinkRouted) return;
  isOpeningLinkRouted = true;
  navigateParamLinking(await linkSource.getInitialURL().catch(() => null));
}
