import { growingPause } from '@/basics/growingPause';
import { createListeners } from '@/basics/listeners';
import { network } from '@/platform/network';
import { customerSession } from './customerSession';
import { appFocus } from './screenFocus';

const calls = createListeners();

/** Starts all waiting retries at once; after a sign-out, so that those of the customer can end. */
export const retryNow = calls.notify;
customerSession.onEnd(retryNow);

/**
 * Calls `ask` once, as soon as another try is worth it: when the phone is online again, or after a
 * pause that grows with the number of failures. If `focus` isn't active then, the call waits until
 * the shopper returns there. Returns a function that cancels it.
 */
export function onNextTry(failures: number, ask: () => void, focus = appFocus): () => void {
  let isDue = false;
  const askIfActive = () => {
    if (!isDue || !focus.isActive()) return;
    stop();
    ask();
  };
  const begin = () => {
    isDue = true;
    askIfActive();
  };
  const timer = setTimeout(begin, growingPause(failures));
  const ends = [network.onReturn(begin), calls.add(begin), focus.onReturn(askIfActive)];
  const stop = () => {
    clearTimeout(timer);
    for (const end of ends) end();
  };
  return stop;
}

/** Resolves as soon as another try is worth it. */
export const nextTry = (failures: number) =>
  new Promise<void>((resolve) => {
    onNextTry(failures, resolve);
  });
