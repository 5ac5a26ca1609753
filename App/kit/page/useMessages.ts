import { useContext, useRef } from 'react';
import { showToast } from '../toast/toasts';
import { ScreenTitle } from './ScreenTitle';
import type { SnackbarRef } from './Snackbar';
import { useHere } from './useHere';

/**
 * Shows the messages of a page that the shopper may have left: in its message bar while it is in
 * front, else in a toast that begins with `subject` or the page's title. A dialog tells whether it
 * `isShown`.
 */
export function useMessages(subject?: string, isShown?: boolean) {
  const snackbar = useRef<SnackbarRef>(null);
  const title = useContext(ScreenTitle);
  const { isHere, whenHere } = useHere(isShown);
  const tellInToast = (message: string) => showToast(message, subject ?? title);
  const tell: SnackbarRef['call'] = (message, ...rest) => {
    // A callback waits until the shopper is back on the page.
    const steps = rest.map((next) => (typeof next === 'function' ? () => whenHere(next) : next));
    if (isHere() && snackbar.current) return snackbar.current.call(message, ...steps);
    tellInToast(message);
    for (const step of steps) if (typeof step === 'function') step();
  };
  const tellWithAction: SnackbarRef['callWithAction'] = (message, ...rest) => {
    if (isHere() && snackbar.current) snackbar.current.callWithAction(message, ...rest);
    else tellInToast(message);
  };
  return {
    snackbar,
    isHere,
    whenHere,
    tell,
    tellWithAction,
    /** For a result that the page itself shows: tells only a shopper who has left the page. */
    tellIfGone: (message: string) => {
      if (!isHere()) tellInToast(message);
    },
  };
}

export type Messages = ReturnType<typeof useMessages>;
