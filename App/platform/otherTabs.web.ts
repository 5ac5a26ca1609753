import { isShared } from './storage';

const changes = isShared ? new BroadcastChannel('changes') : undefined;
let isOver = false;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  /** Reloads this tab: its records are another customer's, or older than the stored ones. */
  startAnew() {
    // Chromium ends a page that reloads twice at once.
    if (isOver) return;
    isOver = true;
    location.reload();
  },
  isOver: () => isOver,
  /** Hears when another tab may have changed or removed the value that is stored under a key. */
  onKept(key: string, listener: () => void) {
    const hear = (event: StorageEvent) => {
      if (event.key === key) listener();
    };
    // A page that the back button brings back has heard nothing since it was left.
    const hearReturn = ({ persisted }: PageTransitionEvent) => {
      if (persisted) listener();
    };
    globalThis.addEventListener?.('storage', hear);
    globalThis.addEventListener?.('pageshow', hearReturn);
    return () => {
      globalThis.removeEventListener?.('storage', hear);
      globalThis.removeEventListener?.('pageshow', hearReturn);
    };
  },
  /** Tells what this tab has changed at the back end. */
  tellChanges: (tags: string[]) => changes?.postMessage(tags),
  onChanges(listener: (tags: string[]) => void) {
    changes?.addEventListener('message', ({ data }) => listener(data));
  },
};
