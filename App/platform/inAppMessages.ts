import { deviceEvents } from './deviceEvents';
import { eventCollector } from './eventCollector';

/** In-app messages of the engagement service, whose native kit reports taps as device events. */
export const inAppMessages = {
  showPending: () => eventCollector.record('engagement', 'in_app_requested'),
  onTap: (listener: (click: Record<string, unknown>) => void) =>
    deviceEvents.on('inAppMessageTapped', listener),
};
