import { useContext, useRef } from 'react';
import { showToast } from '../toast/toasts';
import { ScreenTitle } from './ScreenTitle';
import type { SnackbarRef } from './Snackbar';
import { useHere } from './useHere';

/**
 * Speaks from a page that the shopper may have left: its message bar while it is in front, else a
 * toast. That names what it is about: `subject`, or the page's title. A dialog says whether it
 * `isShown`.
 */
export function useMessages(subject?: string, isShown?: boolean) {
  const snackbar = useRef<SnackbarRef>(null);
  const title = useContext(ScreenTitle);
  const { isHere, whenHere } = useHere(isShown);
  const tellFromAfar = (message: string) => showToast(message, subject ?? title);
  const tell: SnackbarRef['call'] = (message, ...rest) => {
    // What follows the message waits for a shopper who has left.
    const steps = rest.map((next) => (typeof next === 'function' ? () => whenHere(next) : next));
    if (isHere() && snackbar.current) return snackbar.current.call(message, ...steps);
    tellFromAfar(message);
    for (const step of steps) if (typeof step === 'function') step();
  };
  const tellWithAction: SnackbarRef['callWithAction'] = (message, ...rest) => {
    if (isHere() && snackbar.current) snackbar.current.callWithAction(message, ...rest);
    else tellFromAfar(message);
  };
  return {
    snackbar,
    isHere,
    whenHere,
    tell,
    tellWithAction,
    /** For an end that the page itself shows: only who has left it is told. */
    tellIfGone: (message: string) => {
      if (!isHere()) tellFromAfar(message);
    },
  };
}

export type Messages = ReturnType<typeof useMessages>;
