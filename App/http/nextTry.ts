import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 300_000;

/** Differs from phone to phone: a service that returns isn't asked by all of them at once. */
const pauseAfter = (failures: number) =>
  Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE) * (0.75 + Math.random() / 2);

/** Something that the shopper sees at times: the app, or one of its screens. */
export interface Sight {
  isActive: () => boolean;
  onChange: (listener: () => void) => () => void;
}

/**
 * Calls `ask` once when it is worth asking again for what could not be had so many times: when the
 * phone's connection returns, else after a pause that grows; and only while the shopper sees what it
 * is for. Gives back what calls it off.
 */
export function onNextTry(failures: number, ask: () => void, ...screens: Sight[]): () => void {
  const sights = [appState, ...screens];
  let isDue = false;
  const look = () => {
    if (!isDue || !sights.every((sight) => sight.isActive())) return;
    stop();
    ask();
  };
  const begin = () => {
    isDue = true;
    look();
  };
  const timer = setTimeout(begin, pauseAfter(failures));
  const ends = [network.onReturn(begin), ...sights.map((sight) => sight.onChange(look))];
  const stop = () => {
    clearTimeout(timer);
    for (const end of ends) end();
  };
  return stop;
}

/** Resolves when it is worth asking again for what could not be had so many times. */
export const nextTry = (failures: number) =>
  new Promise<void>((resolve) => {
    onNextTry(failures, resolve);
  });
