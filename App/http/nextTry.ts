import { growingPause } from '@/basics/growingPause';
import { createListeners } from '@/basics/listeners';
import { network } from '@/platform/network';
import { customerSession } from './customerSession';
import { appFocus } from './screenFocus';

const calls = createListeners();

/** Starts every waiting retry at once: after a sign-out, some find that nobody needs them now. */
export const retryNow = calls.tell;
customerSession.onEnd(retryNow);

/**
 * Calls `ask` once, when another try after so many failures is worth it: when the phone is online
 * again, else after a pause that grows. If `focus` isn't active then, `ask` waits until the shopper
 * returns there. Returns a function that cancels the call.
 */
export function onNextTry(failures: number, ask: () => void, focus = appFocus): () => void {
  let isDue = false;
  const look = () => {
    if (!isDue || !focus.isActive()) return;
    stop();
    ask();
  };
  const begin = () => {
    isDue = true;
    look();
  };
  const timer = setTimeout(begin, growingPause(failures));
  const ends = [network.onReturn(begin), calls.add(begin), focus.onReturn(look)];
  const stop = () => {
    clearTimeout(timer);
    for (const end of ends) end();
  };
  return stop;
}

/** Resolves when another try after so many failures is worth it. */
export const nextTry = (failures: number) =>
  new Promise<void>((resolve) => {
    onNextTry(failures, resolve);
  });
