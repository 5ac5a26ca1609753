import { useRef } from 'react';
import { showToast } from '../toast/toasts';
import type { SnackbarRef } from './Snackbar';
import { useIsHere } from './useIsHere';

/** Speaks from a page that the shopper may have left: its message bar while it is in front, else a toast. */
export function useMessages() {
  const snackbar = useRef<SnackbarRef>(null);
  /** Ask this before a late answer opens or closes anything. */
  const isHere = useIsHere();
  const tell: SnackbarRef['call'] = (message, ...rest) => {
    if (isHere()) snackbar.current?.call(message, ...rest);
    else showToast(message);
  };
  const tellWithAction: SnackbarRef['callWithAction'] = (message, ...rest) => {
    if (isHere()) snackbar.current?.callWithAction(message, ...rest);
    else showToast(message);
  };
  return { snackbar, isHere, tell, tellWithAction };
}

export type Messages = ReturnType<typeof useMessages>;
