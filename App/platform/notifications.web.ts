import { deviceEvents } from './deviceEvents';
import type { NotificationService } from './deviceServices';
import { installId } from './installId';

/** A browser gets no cloud messages; the sample device stands for the phone's notification list. */
export const notifications: NotificationService = {
  askPermission: async () => false,
  createChannel: async () => {},
  show: async () => {},
  dismissAll: async () => {},
  onTap: (listener) => deviceEvents.on('notificationTapped', listener),
  onMessage: (listener) => deviceEvents.on('message', listener),
  token: () => installId('push'),
};
