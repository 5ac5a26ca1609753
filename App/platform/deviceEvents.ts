/** What the phone around the app can tell it. In a browser nobody but the sample device does. */
export interface DeviceEvents {
  link: string;
  back: undefined;
  notificationTapped: Record<string, string>;
  message: { data?: Record<string, string> } & Record<string, unknown>;
  inAppMessageTapped: Record<string, unknown>;
  codeScanned: string;
  position: { latitude: number; longitude: number } | null;
}

type Listener<Event> = (event: Event) => unknown;

const listeners = new Map<keyof DeviceEvents, Set<Listener<never>>>();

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
    const all = [...(listeners.get(name) ?? [])].reverse() as Listener<DeviceEvents[Name]>[];
    return all.some((listener) => listener(event) === true);
  },
};
