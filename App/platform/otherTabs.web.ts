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
  /** Calls the listener when another tab may have changed or removed a stored value. */
  onStorageChange(key: string, listener: () => void) {
    const onStorage = (event: StorageEvent) => {
      if (event.key === key) listener();
    };
    // A page that the back button brings back got no events in the meantime.
    const onPageShow = ({ persisted }: PageTransitionEvent) => {
      if (persisted) listener();
    };
    globalThis.addEventListener?.('storage', onStorage);
    globalThis.addEventListener?.('pageshow', onPageShow);
    return () => {
      globalThis.removeEventListener?.('storage', onStorage);
      globalThis.removeEventListener?.('pageshow', onPageShow);
    };
  },
  /** Reports to the other tabs what this one has changed at the back end. */
  tellChanges: (tags: string[]) => changes?.postMessage(tags),
  onChanges(listener: (tags: string[]) => void) {
    changes?.addEventListener('message', ({ data }) => listener(data));
  },
};
