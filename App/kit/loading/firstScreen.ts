import { pause } from '@/basics/clock';

/** How long later work waits for a back end that doesn't answer, in milliseconds. */
const LONGEST_WAIT = 3000;
/** How long the first screen has the phone to itself, to draw its pictures. */
const PAUSE = 300;

let show = () => {};
const whenShown = new Promise<void>((resolve) => {
  show = resolve;
});

/** Resolves when the phone has nothing to draw or to calculate. */
export const whenIdle = () =>
  new Promise<unknown>((resolve) => {
    // Not every browser can report that it is idle.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve);
    else setTimeout(resolve, 50);
  });

let isPast = false;
let isLoading = false;

/** Says when the app's first screen is over, for all work that can wait until then. */
export const firstScreen = {
  /** Tells the home tab that the app's start requests the tab's content. */
  markLoading: () => {
    isLoading = true;
  },
  isLoading: () => isLoading && !isPast,
  /** Called when the home tab shows its content, or that it couldn't be loaded. */
  markShown: () => show(),
  isOver: () => isPast,
  /** Resolves when the first screen is shown, or takes too long, and the phone is idle. */
  async whenOver() {
    if (isPast) return;
    await Promise.race([whenShown.then(() => pause(PAUSE)), pause(LONGEST_WAIT)]);
    await whenIdle();
    isPast = true;
  },
};
