import type { CloudMessage, Position, PushData, TappedNotification } from './deviceServices';

/** What a phone would report to the app: in browsers, the sample device sends these events. */
interface DeviceEvents {
  link: string;
  back: undefined;
  notificationTapped: TappedNotification;
  message: CloudMessage;
  inAppMessageTapped: PushData;
  codeScanned: string;
  position: Position | null;
  /** Sent by the app: it has opened an address outside itself. */
  opened: string;
}

type Listener<Event> = (event: Event) => unknown;

const listeners = new Map<keyof DeviceEvents, Set<Listener<never>>>();
const newestEvents: Partial<DeviceEvents> = {};

export const deviceEvents = {
  on<Name extends keyof DeviceEvents>(name: Name, listener: Listener<DeviceEvents[Name]>) {
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener));
    return () => {
      all.delete(listener);
    };
  },
  /** Newest listener first; one that returns true has handled the event alone. */
  emit<Name extends keyof DeviceEvents>(name: Name, event: DeviceEvents[Name]): boolean {
    newestEvents[name] = event;
    const all = [...(listeners.get(name) ?? [])].reverse() as Listener<DeviceEvents[Name]>[];
    return all.some((listener) => listener(event) === true);
  },
  /** The newest event of a kind, for services that start after it; undefined before the first. */
  last: <Name extends keyof DeviceEvents>(name: Name): DeviceEvents[Name] | undefined =>
    newestEvents[name],
};
