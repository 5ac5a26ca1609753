import { deviceEvents } from './deviceEvents';

type Handler = () => boolean;

/** What takes the next press before any screen is left, newest last. */
const inFront = new Set<Handler>();

export const backKey = {
  onPress(handler: Handler) {
    const forget = deviceEvents.on('back', handler);
    inFront.add(handler);
    layFloor();
    return () => {
      forget();
      inFront.delete(handler);
    };
  },
  /** Takes the presses that are left; the browser's own button then leads through its history. */
  otherwise: (handler: Handler) => deviceEvents.on('back', handler),
  closeApp: () => globalThis.close?.(),
};

/** The entry that this page began with, and whether a copy of it lies below, to go back to. */
let first: string | undefined;
let hasFloor = false;

/** Without an entry below, the back button leaves the app before anybody could hear of it. */
function layFloor() {
  if (!first || hasFloor || history.state?.id !== first) return;
  history.replaceState({ id: first, isFloor: true }, '');
  history.pushState({ id: first }, '');
  hasFloor = true;
}

/** The navigation container moves through the history too; its moves are over within a second. */
let isOwnMove = false;
/** The entry that was left is on its way back. */
let isReturning = false;

function moved(event: PopStateEvent) {
  const isPress = !isOwnMove;
  isOwnMove = false;
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
    [...inFront].reverse().some((handler) => handler());
  } else if (isPress && inFront.size) {
    isReturning = true;
    event.stopImmediatePropagation();
    history.forward();
  } else if (event.state?.isFloor) {
    hasFloor = false;
    event.stopImmediatePropagation();
    history.replaceState({ id: first }, '');
    history.back();
  } else if (inFront.size) layFloor();
}

/**
 * The browser's back button is heard of only once the entry before is there. When something lies in
 * front, the history goes forward again and the press counts as one of the back key. The navigation
 * container, which knows its entries by their `id`, sees nothing of it: this has to begin before.
 *
 * Browsers keep some fifty entries: `onStuck` hears when the container can't go as far back as it wants.
 */
export function followBackButton(onStuck: () => void) {
  first = history.state?.id ?? 'first';
  history.replaceState({ ...history.state, id: first }, '');
  const go = history.go.bind(history);
  history.go = (steps) => {
    isOwnMove = true;
    setTimeout(() => {
      if (isOwnMove) onStuck();
      isOwnMove = false;
    }, 1000);
    go(steps);
  };
  window.addEventListener('popstate', moved);
}
