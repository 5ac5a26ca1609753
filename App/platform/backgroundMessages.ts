import * as Expo from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { readRecord } from '@/basics/readRecord';
import { appState } from './appState';
import type { CloudMessage } from './deviceServices';

const TASK = 'background-message';

/** An iPhone that a message has started tells first of the start, with this, and then of the message. */
const START = 'UIApplicationLaunchOptionsRemoteNotificationKey';

/**
 * Hands over the cloud messages that arrive while the app is in the background or closed. The
 * system stops the app again as soon as the listener is done.
 */
export function onBackgroundMessage(listener: (message: CloudMessage) => Promise<void>) {
  let handled = Promise.resolve();
  defineTask<Expo.NotificationTaskPayload>(TASK, async ({ data: message }) => {
    if (appState.isActive() || !message || 'actionIdentifier' in message) return;
    if (START in message.data) {
      // To the system the end of either is that of both.
      await new Promise((resolve) => setTimeout(resolve, 0));
      return handled;
    }
    const { dataString, ...data } = message.data;
    // Android has shown a message with a title of its own; one under the same id takes its place.
    const id = data.tag ?? ('messageId' in message ? message.messageId : undefined);
    handled = listener({
      messageId: typeof id === 'string' ? id : undefined,
      notification: message.notification ?? undefined,
      data: { ...data, ...readRecord(dataString) },
    });
    return handled;
  });
  Expo.registerTaskAsync(TASK).catch(() => {});
}
