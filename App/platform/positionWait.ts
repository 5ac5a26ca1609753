import { appState } from './appState';

/** How long the shopper waits for the phone's position, in milliseconds. */
const WAIT = 8000;

/**
 * Calls `giveUp` once the shopper has waited too long for what needs the phone's position. The time
 * begins anew after each question that covers the app: whether it may use the position, and on
 * Android also whether to turn the location on. A browser's question doesn't cover it: call `restart`
 * once that is answered.
 */
export function startPositionWait(giveUp: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const restart = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, WAIT);
  };
  restart();
  const unfollow = appState.onChange((isActive) => (isActive ? restart() : clearTimeout(timer)));
  return {
    restart,
    end() {
      unfollow();
      clearTimeout(timer);
    },
  };
}
