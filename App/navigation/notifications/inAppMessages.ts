import { readRecord } from '@/basics/readRecord';
import type { PushData } from '@/platform/deviceServices';
import { inAppMessages } from '@/platform/inAppMessages';
import { onNotificationOpened } from './PushNotifications';

/** How long the message takes to close, in milliseconds. */
const PAUSE = 800;

/** A tapped message inside the app opens its screen as a notification does. */
function openInAppMessage(click: PushData) {
  if (!click || !Object.keys(click).length) return;
  const pairs = readRecord(readRecord(click.action)?.keyValuePair);
  setTimeout(() => onNotificationOpened({ data: { ...click, ...pairs } }), PAUSE);
}

export const followInAppMessages = () => inAppMessages.onTap(openInAppMessage);
