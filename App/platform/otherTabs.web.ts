import { isShared } from './storage';

let channel: BroadcastChannel | undefined;
const changes = isShared ? new BroadcastChannel('changes') : undefined;
let isOver = false;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  mayBeThere: isShared,
  restart: () => channel?.postMessage(null),
  /** This tab starts anew: what it knows is older than what lies in the storage. */
  isOver: () => isOver,
  /** Hears when another tab has kept something else under a key, or nothing any more. */
  onKept(key: string, listener: () => void) {
    const hear = (event: StorageEvent) => {
      if (event.key === key) listener();
    };
    globalThis.addEventListener?.('storage', hear);
    return () => globalThis.removeEventListener?.('storage', hear);
  },
  /** Tells what this tab has changed at the back end. */
  tellChanges: (subjects: string[]) => changes?.postMessage(subjects),
  onChanges(listener: (subjects: string[]) => void) {
    changes?.addEventListener('message', ({ data }) => listener(data));
  },
  /** Starts this tab anew when another one says so. */
  follow() {
    if (!isShared) return;
    channel = new BroadcastChannel('sign-in');
    channel.onmessage = () => {
      isOver = true;
      location.reload();
    };
  },
};
