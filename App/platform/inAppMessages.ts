import { deviceEvents } from './deviceEvents';
import { eventCollector } from './eventCollector';

/** Messages of the engagement service inside the app; its native kit tells of taps as device events. */
export const inAppMessages = {
  showPending: () => eventCollector.record('engagement', 'in_app_requested'),
  onTap: (listener: (click: Record<string, unknown>) => void) =>
    deviceEvents.on('inAppMessageTapped', listener),
};
