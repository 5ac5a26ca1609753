/** So long the rest waits for a back end that doesn't answer, in milliseconds. */
const PATIENCE = 3000;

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

/** What can wait begins after the first screen. */
export const firstScreen = {
  /** It shows what the back end has sent, or that nothing came. */
  stands: () => show(),
  wasOver: () => isPast,
  async isOver() {
    if (isPast) return;
    await Promise.race([shown, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    await rest();
    isPast = true;
  },
};
