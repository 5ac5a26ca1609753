import { createContext } from 'react';
import { createListeners } from '@/basics/listeners';
import { appState } from '@/platform/appState';

/** Something that the shopper sees at times: the app, one of its screens, or a tab on one. */
export interface Sight {
  isActive: () => boolean;
  /** Hears whenever the shopper comes back to it, from another app too, and to what part of it. */
  onReturn: (listener: (from: Sight) => void) => () => void;
  /** When another page has last given way to it; 0 for never. */
  inFrontSince: () => number;
  /** The types of the actions that were dispatched there. */
  asked: Set<string>;
}

export const wholeApp: Sight = {
  isActive: appState.isActive,
  onReturn: (listener) => appState.onChange((isActive) => isActive && listener(wholeApp)),
  inFrontSince: () => 0,
  asked: new Set(),
};

const returns = createListeners<Sight>();

/** All screens that have dispatched an action of these types: what such an action asks for is seen there. */
export const sightOf = (types: string[]): Sight => ({
  ...wholeApp,
  onReturn: (listener) =>
    returns.add((from) => {
      if (types.some((type) => from.asked.has(type))) listener(from);
    }),
});

/** `setInFront` tells it whether it is in front, and while it `follow`s it hears of other apps. */
export function createSight(isInFrontAtFirst: boolean) {
  const listeners = createListeners<Sight>();
  let isInFront = isInFrontAtFirst;
  let inFrontSince = 0;
  const look = () => {
    if (!sight.isActive()) return;
    listeners.tell(sight);
    returns.tell(sight);
  };
  const sight = {
    isActive: () => isInFront && wholeApp.isActive(),
    onReturn: listeners.add,
    inFrontSince: () => inFrontSince,
    asked: new Set<string>(),
    setInFront(now: boolean) {
      if (now === isInFront) return;
      isInFront = now;
      if (now) inFrontSince = Date.now();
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
