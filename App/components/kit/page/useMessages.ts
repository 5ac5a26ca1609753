import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { showToast } from '../toast/toasts';
import type { SnackbarRef } from './Snackbar';

/** Speaks from a page that the shopper may have left: its message bar while it is in front, else a toast. */
export function useMessages() {
  const snackbar = useRef<SnackbarRef>(null);
  const screen = useContext(NavigationContext);
  /** What moves the shopper on is only for those who are still here. */
  const isHere = () => Boolean(snackbar.current) && (screen?.isFocused() ?? true);
  const tell: SnackbarRef['call'] = (message, ...rest) => {
    if (isHere()) snackbar.current?.call(message, ...rest);
    else showToast(message);
  };
  return { snackbar, isHere, tell };
}
