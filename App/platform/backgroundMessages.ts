import * as Expo from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { readRecord } from '@/basics/readRecord';
import { appState } from './appState';
import type { CloudMessage } from './deviceServices';

const TASK = 'background-message';

/**
 * Hands over the cloud messages that arrive while the app is in the background or closed. The
 * system stops the app again as soon as the listener is done.
 */
export function onBackgroundMessage(listener: (message: CloudMessage) => Promise<void>) {
  defineTask<Expo.NotificationTaskPayload>(TASK, async ({ data: message }) => {
    if (appState.isActive() || !message || 'actionIdentifier' in message) return;
    const { dataString, ...data } = message.data;
    // Android has shown a message with a title of its own; one under the same id takes its place.
    const id = data.tag ?? ('messageId' in message ? message.messageId : undefined);
    await listener({
      messageId: typeof id === 'string' ? id : undefined,
      notification: message.notification ?? undefined,
      data: { ...data, ...readRecord(dataString) },
    });
  });
  Expo.registerTaskAsync(TASK).catch(() => {});
}
