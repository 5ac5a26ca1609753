import { growingPause } from '@/basics/growingPause';
import { createListeners } from '@/basics/listeners';
import { network } from '@/platform/network';
import { wholeApp } from './sight';
import { customerVisit } from './visit';

const calls = createListeners();

/** Lets everything try now that waits for its next try: what it waits for may concern nobody any more. */
export const tryNow = calls.tell;
customerVisit.onEnd(tryNow);

/**
 * Calls `ask` once when it is worth asking again for what could not be had so many times: when the
 * phone's connection returns, else after a pause that grows; and only while the shopper sees what it
 * is for. Gives back what calls it off.
 */
export function onNextTry(failures: number, ask: () => void, sight = wholeApp): () => void {
  let isDue = false;
  const look = () => {
    if (!isDue || !sight.isActive()) return;
    stop();
    ask();
  };
  const begin = () => {
    isDue = true;
    look();
  };
  const timer = setTimeout(begin, growingPause(failures));
  const ends = [network.onReturn(begin), calls.add(begin), sight.onReturn(look)];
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
