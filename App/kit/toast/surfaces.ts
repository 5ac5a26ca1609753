import { createContext, useSyncExternalStore } from 'react';
import { createListeners } from '@/basics/listeners';

/** A dialog, and where it is written: in another one, or in a page, for which null stands. */
interface Dialog {
  below: Dialog | null;
}

const listeners = createListeners();
/** The uppermost comes last. */
let dialogs: readonly Dialog[] = [];

const set = (next: readonly Dialog[]) => {
  dialogs = next;
  listeners.tell();
};

/**
 * Adds a dialog above all others, until the returned function is called. Those written in it may have come
 * before it, and lie over it.
 */
export function putOnTop(dialog: Dialog) {
  const inner = dialogs.findIndex((each) => each.below === dialog);
  const place = inner < 0 ? dialogs.length : inner;
  set([...dialogs.slice(0, place), dialog, ...dialogs.slice(place)]);
  return () => set(dialogs.filter((each) => each !== dialog));
}

export const uppermost = (): Dialog | null => dialogs.at(-1) ?? null;

/** On which surface a part stands. */
export const Standing = createContext<Dialog | null>(null);

export const useUppermost = () => useSyncExternalStore(listeners.add, uppermost, uppermost);
