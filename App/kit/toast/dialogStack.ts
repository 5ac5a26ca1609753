import { createContext, useSyncExternalStore } from 'react';
import { createListeners } from '@/basics/listeners';

/** A dialog, and the dialog that renders it; null if a page does. */
interface Dialog {
  below: Dialog | null;
}

const listeners = createListeners();
/** The uppermost comes last. */
let dialogs: readonly Dialog[] = [];

const set = (next: readonly Dialog[]) => {
  dialogs = next;
  listeners.notify();
};

/**
 * Adds a dialog above all others, until the returned function is called. Only those that are
 * rendered in it stay above it: React may have added them first.
 */
export function putOnTop(dialog: Dialog) {
  const innerIndex = dialogs.findIndex((each) => each.below === dialog);
  const index = innerIndex < 0 ? dialogs.length : innerIndex;
  set([...dialogs.slice(0, index), dialog, ...dialogs.slice(index)]);
  return () => set(dialogs.filter((each) => each !== dialog));
}

export const topmostDialog = (): Dialog | null => dialogs.at(-1) ?? null;

/** The dialog that a component is rendered in; null on a page. */
export const EnclosingDialogContext = createContext<Dialog | null>(null);

export const useTopmostDialog = () =>
  useSyncExternalStore(listeners.add, topmostDialog, topmostDialog);
