import { createContext } from 'react';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';

/** Whether the shopper sees the app, one of its screens, or a tab on a screen. */
export interface ScreenFocus {
  isActive: () => boolean;
  /** Calls the listener whenever the shopper returns, also from another app. */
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

/** The focus of all screens that have dispatched such actions, and so show the data they load. */
export const focusOfRequesters = (types: string[]): ScreenFocus => ({
  ...appFocus,
  onReturn: (listener) =>
    returns.add((requestedTypes) => {
      if (types.some((type) => requestedTypes.has(type))) listener();
    }),
});

/** The focus of a screen or tab. Call `follow` so that it notices returns from other apps. */
export function createScreenFocus(isInFrontAtFirst: boolean) {
  const listeners = createListeners();
  let isInFront = isInFrontAtFirst;
  const tellIfActive = () => {
    if (!focus.isActive()) return;
    listeners.notify();
    returns.notify(focus.requestedTypes);
  };
  const focus = {
    isActive: () => isInFront && appFocus.isActive(),
    onReturn: listeners.add,
    requestedTypes: new Set<string>(),
    setInFront(now: boolean) {
      if (now === isInFront) return;
      isInFront = now;
      tellIfActive();
    },
    follow: () => appFocus.onReturn(tellIfActive),
  };
  return focus;
}

/** The focus of the nearest screen or tab around a component. */
export const ScreenFocusContext = createContext(appFocus);
