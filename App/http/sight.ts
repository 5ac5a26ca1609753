import { createContext } from 'react';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';

/** Something that the shopper sees at times: the app, one of its screens, or a tab on one. */
export interface Sight {
  isActive: () => boolean;
  /** Hears whenever the shopper comes back to it, from another app too. */
  onReturn: (listener: () => void) => () => void;
  /** When another page has last given way to it; 0 for never. */
  shownAt: () => number;
  /** The types of the actions that were dispatched there. */
  asked: Set<string>;
}

export const wholeApp: Sight = {
  isActive: appState.isActive,
  onReturn: (listener) => appState.onChange((isActive) => isActive && listener()),
  shownAt: () => 0,
  asked: new Set(),
};

const returns = createListeners<Sight>();

/** Hears what the shopper comes back to. */
export const onReturn = returns.add;

/** `show` tells it whether it is in front, and while it `follow`s it hears of other apps. */
export function createSight(isShownAtFirst: boolean) {
  const listeners = createListeners();
  let isShown = isShownAtFirst;
  let shownAt = 0;
  const look = () => {
    if (!sight.isActive()) return;
    listeners.tell();
    returns.tell(sight);
  };
  const sight = {
    isActive: () => isShown && wholeApp.isActive(),
    onReturn: listeners.add,
    shownAt: () => shownAt,
    asked: new Set<string>(),
    show(now: boolean) {
      if (now === isShown) return;
      isShown = now;
      if (now) shownAt = Date.now();
      look();
    },
    follow: () => wholeApp.onReturn(look),
  };
  return sight;
}

/** The nearest one around a part of the app. */
export const SightAround = createContext(wholeApp);

/** Whether it is in front, whatever app the shopper is in. */
export const InFront = createContext(true);
