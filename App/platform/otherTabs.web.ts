import { isShared } from './storage';

const changes = isShared ? new BroadcastChannel('changes') : undefined;
let isOver = false;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  /** This tab begins anew: what it knows belongs to somebody else, or is older than what lies in the storage. */
  startAnew() {
    // Chromium ends a page that begins anew twice at once.
    if (isOver) return;
    isOver = true;
    location.reload();
  },
  isOver: () => isOver,
  /** Hears when something else may lie under a key, or nothing any more, and this tab hasn't kept it. */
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
  tellChanges: (subjects: string[]) => changes?.postMessage(subjects),
  onChanges(listener: (subjects: string[]) => void) {
    changes?.addEventListener('message', ({ data }) => listener(data));
  },
};
