import { createContext } from 'react';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';

/** Something that the shopper sees at times: the app, one of its screens, or a tab on one. */
export interface Sight {
  isActive: () => boolean;
  /** Hears whenever the shopper comes back to it, from another app too. */
  onReturn: (listener: () => void) => () => void;
  /** The types of the actions that were dispatched there. */
  asked: Set<string>;
}

export const wholeApp: Sight = {
  isActive: appState.isActive,
  onReturn: (listener) => appState.onChange((isActive) => isActive && listener()),
  asked: new Set(),
};

const returns = createListeners<Sight['asked']>();

/** All screens that have dispatched an action of these types: what such an action asks for is seen there. */
export const sightOf = (types: string[]): Sight => ({
  ...wholeApp,
  onReturn: (listener) =>
    returns.add((asked) => {
      if (types.some((type) => asked.has(type))) listener();
    }),
});

/** `setInFront` tells it whether it is in front, and while it `follow`s it hears of other apps. */
export function createSight(isInFrontAtFirst: boolean) {
  const listeners = createListeners();
  let isInFront = isInFrontAtFirst;
  const look = () => {
    if (!sight.isActive()) return;
    listeners.tell();
    returns.tell(sight.asked);
  };
  const sight = {
    isActive: () => isInFront && wholeApp.isActive(),
    onReturn: listeners.add,
    asked: new Set<string>(),
    setInFront(now: boolean) {
      if (now === isInFront) return;
      isInFront = now;
      look();
    },
    follow: () => wholeApp.onReturn(look),
  };
  return sight;
}

/** The nearest one around a part of the app. */
export const SightAround = createContext(wholeApp);
