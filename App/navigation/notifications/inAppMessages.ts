import { readRecord } from '@/basics/readRecord';
import type { PushData } from '@/platform/deviceServices';
import { inAppMessages } from '@/platform/inAppMessages';
import { onNotificationOpened } from './PushNotifications';

/** How long the message takes to close, in milliseconds. */
const PAUSE = 800;

/** A tap on an in-app message opens its screen, like a tap on a notification. */
function openInAppMessage(click: PushData) {
  if (!click || !Object.keys(click).length) return;
  const pairs = readRecord(readRecord(click.action)?.keyValuePair);
  setTimeout(() => onNotificationOpened({ data: { ...click, ...pairs } }), PAUSE);
}

export const followInAppMessages = () => inAppMessages.onTap(openInAppMessage);
