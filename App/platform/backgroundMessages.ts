import * as Expo from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { pause } from '@/basics/clock';
import { readRecord } from '@/basics/readRecord';
import { appState } from './appState';
import type { CloudMessage } from './deviceServices';

const TASK = 'background-message';

/** When a message starts the app, an iPhone runs the task with this key, then with the message. */
const LAUNCH_KEY = 'UIApplicationLaunchOptionsRemoteNotificationKey';

/**
 * Hands over the cloud messages that arrive while the app is in the background or closed. The
 * system stops the app again as soon as the listener is done.
 */
export function onBackgroundMessage(listener: (message: CloudMessage) => Promise<void>) {
  let handling = Promise.resolve();
  defineTask<Expo.NotificationTaskPayload>(TASK, async ({ data: message }) => {
    if (appState.isActive() || !message || 'actionIdentifier' in message) return;
    if (LAUNCH_KEY in message.data) {
      // The system stops the app when either run ends, so this one waits for the other.
      await pause(0);
      return handling;
    }
    const { dataString, ...data } = message.data;
    // Android has shown a message with a title; a notification with the same id replaces it.
    const id = data.tag ?? ('messageId' in message ? message.messageId : undefined);
    handling = listener({
      messageId: typeof id === 'string' ? id : undefined,
      notification: message.notification ?? undefined,
      data: { ...data, ...readRecord(dataString) },
    });
    return handling;
  });
  Expo.registerTaskAsync(TASK).catch(() => {});
}
