import { isShared } from './storage';

const open = (name: string) => (isShared ? new BroadcastChannel(name) : undefined);
const signIns = open('sign-in');
const changes = open('changes');
let isOver = false;

/** Other tabs of the browser with the app. They keep their records in the same storage. */
export const otherTabs = {
  /** Tells that this tab has changed who is signed in. */
  tellSignIn: () => signIns?.postMessage(null),
  onSignIn(listener: () => void) {
    signIns?.addEventListener('message', listener);
  },
  /** This tab begins anew: what it knows belongs to somebody else, or is older than what lies in the storage. */
  startAnew() {
    isOver = true;
    location.reload();
  },
  /** Hears when the back button brings back this very page: it has heard nothing since it was left. */
  onReturn(listener: () => void) {
    const hear = ({ persisted }: PageTransitionEvent) => {
      if (persisted) listener();
    };
    globalThis.addEventListener?.('pageshow', hear);
    return () => globalThis.removeEventListener?.('pageshow', hear);
  },
  isOver: () => isOver,
  /** Hears when something else may lie under a key, or nothing any more, and this tab hasn't kept it. */
  onKept(key: string, listener: () => void) {
    const hear = (event: StorageEvent) => {
      if (event.key === key) listener();
    };
    globalThis.addEventListener?.('storage', hear);
    const stop = otherTabs.onReturn(listener);
    return () => {
      globalThis.removeEventListener?.('storage', hear);
      stop();
    };
  },
  /** Tells what this tab has changed at the back end. */
  tellChanges: (subjects: string[]) => changes?.postMessage(subjects),
  onChanges(listener: (subjects: string[]) => void) {
    changes?.addEventListener('message', ({ data }) => listener(data));
  },
};
