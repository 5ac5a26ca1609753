import { deviceEvents } from './deviceEvents';

type Handler = () => boolean;

/** The handlers that get a press before the browser leaves a screen, newest last. */
const handlers = new Set<Handler>();

export const backKey = {
  onPress(handler: Handler) {
    const unsubscribe = deviceEvents.on('back', handler);
    handlers.add(handler);
    layFloor();
    return () => {
      unsubscribe();
      handlers.delete(handler);
    };
  },
  /** Gets the sample device's presses that no handler takes; a browser goes back by itself. */
  onUnhandledPress: (handler: Handler) => deviceEvents.on('back', handler),
  closeApp: () => globalThis.close?.(),
};

/** The `id` of the history entry that this page began with, and whether a copy of it lies below. */
let firstId: string | undefined;
let hasFloor = false;

/** Without an entry below, the back button leaves the app before a handler could run. */
function layFloor() {
  if (!firstId || hasFloor || history.state?.id !== firstId) return;
  history.replaceState({ id: firstId, isFloor: true }, '');
  history.pushState({ id: firstId }, '');
  hasFloor = true;
}

/** The navigation container moves through the history too; its moves are over within a second. */
let isOwnMove = false;
/** After a press: the history is going forward again, to the entry that was left. */
let isReturning = false;

function followMove(event: PopStateEvent) {
  const isPress = !isOwnMove;
  isOwnMove = false;
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
    [...handlers].reverse().some((handler) => handler());
  } else if (isPress && handlers.size) {
    isReturning = true;
    event.stopImmediatePropagation();
    history.forward();
  } else if (event.state?.isFloor) {
    hasFloor = false;
    event.stopImmediatePropagation();
    history.replaceState({ id: firstId }, '');
    history.back();
  } else if (handlers.size) layFloor();
}

/**
 * Browsers report their back button only after they have gone back. When a handler is in front,
 * this goes forward again, and the press counts as one of the back key. The navigation container,
 * which knows its entries by their `id`, mustn't see these moves: call this before it starts to
 * listen.
 *
 * Browsers keep some fifty entries: `onStuck` runs when the container can't go back far enough.
 */
export function followBackButton(onStuck: () => void) {
  firstId = history.state?.id ?? 'first';
  history.replaceState({ ...history.state, id: firstId }, '');
  const go = history.go.bind(history);
  history.go = (steps) => {
    isOwnMove = true;
    setTimeout(() => {
      if (isOwnMove) onStuck();
      isOwnMove = false;
    }, 1000);
    go(steps);
  };
  window.addEventListener('popstate', followMove);
}
