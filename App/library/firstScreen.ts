/** So long the rest waits for a back end that doesn't answer, in milliseconds. */
const PATIENCE = 3000;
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
let isAsked = false;

/** What can wait begins after the first screen. */
export const firstScreen = {
  /** Its content is asked for, or about to be: the screen needn't do it. */
  ask: () => {
    isAsked = true;
  },
  isAskedFor: () => isAsked && !isPast,
  /** It shows what the back end has sent, or that nothing came. */
  stands: () => show(),
  wasOver: () => isPast,
  async isOver() {
    if (isPast) return;
    await Promise.race([shown.then(() => after(PAUSE)), after(PATIENCE)]);
    await rest();
    isPast = true;
  },
};
