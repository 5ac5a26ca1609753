import { createContext } from 'react';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';

/** Something that the shopper sees at times: the app, one of its screens, or a tab on one. */
export interface ScreenFocus {
  isActive: () => boolean;
  /** Hears whenever the shopper comes back to it, from another app too. */
  onReturn: (listener: () => void) => () => void;
  /** The types of the actions that were dispatched there. */
  requestedTypes: Set<string>;
}

export const appFocus: ScreenFocus = {
  isActive: appState.isActive,
  onReturn: (listener) => appState.onChange((isActive) => isActive && listener()),
  requestedTypes: new Set(),
};

const returns = createListeners<ScreenFocus['requestedTypes']>();

/** The focus of all screens that have dispatched such actions, and so show what these load. */
export const focusOfRequesters = (types: string[]): ScreenFocus => ({
  ...appFocus,
  onReturn: (listener) =>
    returns.add((requestedTypes) => {
      if (types.some((type) => requestedTypes.has(type))) listener();
    }),
});

/** The focus of a screen or tab; `follow` lets it hear when the shopper returns to the app. */
export function createScreenFocus(isInFrontAtFirst: boolean) {
  const listeners = createListeners();
  let isInFront = isInFrontAtFirst;
  const look = () => {
    if (!focus.isActive()) return;
    listeners.tell();
    returns.tell(focus.requestedTypes);
  };
  const focus = {
    isActive: () => isInFront && appFocus.isActive(),
    onReturn: listeners.add,
    requestedTypes: new Set<string>(),
    setInFront(now: boolean) {
      if (now === isInFront) return;
      isInFront = now;
      look();
    },
    follow: () => appFocus.onReturn(look),
  };
  return focus;
}

/** The focus of the nearest screen or tab around a component. */
export const ScreenFocusContext = createContext(appFocus);
