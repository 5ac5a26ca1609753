import { createContext, useSyncExternalStore } from 'react';
import { createListeners } from '@/basics/listeners';

/** One of the dialogs that lie over the pages, and on which it is written; null stands for the pages themselves. */
export type SurfaceName = { below: SurfaceName } | null;

const listeners = createListeners();
let dialogs: readonly SurfaceName[] = [];

const set = (next: readonly SurfaceName[]) => {
  dialogs = next;
  listeners.tell();
};

/** Adds a dialog above all others but those written in it, until the returned function is called. */
export function putOnTop(dialog: SurfaceName) {
  const inner = dialogs.findIndex((each) => each?.below === dialog);
  const place = inner < 0 ? dialogs.length : inner;
  set([...dialogs.slice(0, place), dialog, ...dialogs.slice(place)]);
  return () => set(dialogs.filter((each) => each !== dialog));
}

export const uppermost = (): SurfaceName => dialogs.at(-1) ?? null;

/** On which surface a part stands. */
export const Standing = createContext<SurfaceName>(null);

export const useUppermost = () => useSyncExternalStore(listeners.add, uppermost, uppermost);
