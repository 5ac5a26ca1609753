import * as Expo from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { readRecord } from '@/library/readRecord';
import { appState } from './appState';
import type { CloudMessage } from './types';

const TASK = 'background-message';

/** Hands over the cloud messages that arrive while the app is in the background or closed. */
export function onBackgroundMessage(listener: (message: CloudMessage) => void) {
  defineTask<Expo.NotificationTaskPayload>(TASK, async ({ data: message }) => {
    if (appState.isActive() || !message || 'actionIdentifier' in message) return;
    const { dataString, ...data } = message.data;
    listener({
      notification: message.notification ?? undefined,
      data: { ...data, ...readRecord(dataString) },
    });
  });
  Expo.registerTaskAsync(TASK).catch(() => {});
}
