/** Long enough for a tap that leaves the field to end before anything moves. */
const PAUSE = 400;

const isTyping = () =>
  Boolean(document.activeElement?.matches('input:not([type=checkbox], [type=radio]), textarea')) &&
  matchMedia('(pointer: coarse)').matches;

export const keyboard = {
  /** A browser's dialog takes the focus by itself, and gives it back. */
  close() {},

  /** Browsers don't report a phone's keyboard: it counts as open while a field has the focus. */
  onChange(listener: (isOpen: boolean) => void) {
    let timer: ReturnType<typeof setInterval> | undefined;
    // A field that is removed fires no event when it loses the focus.
    const checkFocus = () => {
      if (isTyping()) return;
      clearInterval(timer);
      timer = undefined;
      listener(false);
    };
    const begin = () => {
      if (timer || !isTyping()) return;
      timer = setInterval(checkFocus, PAUSE);
      listener(true);
    };
    document.addEventListener('focusin', begin);
    return () => {
      clearInterval(timer);
      document.removeEventListener('focusin', begin);
    };
  },
};
