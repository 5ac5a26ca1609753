import { PushNamed } from '@/navigation/NavigationService';
import { deviceEvents } from '@/platform/deviceEvents';
import type { CloudMessage, Position, PushData } from '@/platform/deviceServices';
import { eventCollector } from '@/platform/eventCollector';
import { featureFlags } from '@/platform/featureFlags';
import { remoteConfig } from '@/platform/remoteConfig';

const openedAddresses: string[] = [];
deviceEvents.on('opened', (address) => {
  openedAddresses.push(address);
});

/** Simulates the phone around the app, for tests and for people who try it in a browser. */
const sampleDevice = {
  tapNotification: (data: PushData) => deviceEvents.emit('notificationTapped', { data }),
  receiveMessage: (message: CloudMessage) => deviceEvents.emit('message', message),
  tapInAppMessage: (record: PushData) => deviceEvents.emit('inAppMessageTapped', record),
  openLink: (url: string) => deviceEvents.emit('link', url),
  scanCode: (text: string) => deviceEvents.emit('codeScanned', text),
  /** Null: the phone can't tell its position, or the shopper refuses to. */
  setPosition: (position: Position | null) => deviceEvents.emit('position', position),
  setFlag: (key: string, value: unknown) => featureFlags.receive({ [key]: value }),
  setRemoteConfig: (key: string, value: unknown) => remoteConfig.receive({ [key]: value }),
  /** Opens any route, also one that no button or link leads to yet. */
  openScreen: (route: string, params = {}) => PushNamed(route, params),
  pressBack() {
    if (!deviceEvents.emit('back', undefined)) globalThis.history.back();
  },
  /** The events recorded so far for analytics, attribution, crash reports and the like. */
  events: () => eventCollector.events(),
  /** The addresses that were opened outside the app. */
  opened: () => openedAddresses,
};

declare global {
  interface Window {
    sampleDevice?: typeof sampleDevice;
  }
}

Object.assign(globalThis, { sampleDevice });
