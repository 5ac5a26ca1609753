/** So long the rest waits for a back end that doesn't answer, in milliseconds. */
const LONGEST_WAIT = 3000;
/** So long the first screen has the phone for itself, to draw its pictures. */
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
  /** The start has asked for the content, or is about to: the screen needn't do it. */
  markLoading: () => {
    isLoading = true;
  },
  isLoading: () => isLoading && !isPast,
  /** It shows what the back end has sent, or that nothing came. */
  markShown: () => show(),
  isOver: () => isPast,
  /** Resolves when the phone has shown it and is at rest, or when that takes too long. */
  async whenOver() {
    if (isPast) return;
    await Promise.race([shown.then(() => after(PAUSE)), after(LONGEST_WAIT)]);
    await rest();
    isPast = true;
  },
};
