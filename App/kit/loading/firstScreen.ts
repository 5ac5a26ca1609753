/** How long the rest waits for a back end that doesn't answer, in milliseconds. */
const LONGEST_WAIT = 3000;
/** How long the first screen has the phone to itself, to draw its pictures. */
const PAUSE = 300;

const after = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

let show = () => {};
const shown = new Promise<void>((resolve) => {
  show = resolve;
});

/** Resolves when the phone has nothing to draw or to calculate. */
export const rest = () =>
  new Promise<unknown>((resolve) => {
    // Not every browser tells when it is at rest.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(resolve);
    else setTimeout(resolve, 50);
  });

let isPast = false;
let isLoading = false;

/** What can wait begins after the first screen. */
export const firstScreen = {
  /** Tells the home tab that the start asks for its content. */
  markLoading: () => {
    isLoading = true;
  },
  isLoading: () => isLoading && !isPast,
  /** The home tab shows its content, or that none came. */
  markShown: () => show(),
  isOver: () => isPast,
  /** Resolves when the first screen is shown and the phone at rest, or when that takes too long. */
  async whenOver() {
    if (isPast) return;
    await Promise.race([shown.then(() => after(PAUSE)), after(LONGEST_WAIT)]);
    await rest();
    isPast = true;
  },
};
