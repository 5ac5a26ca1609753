import { type ReactNode, useLayoutEffect, useState } from 'react';
import { putOnTop, Standing } from './surfaces';
import Toasts from './Toasts';

interface Props {
  isLeaving: boolean;
  children: ReactNode;
}

/** What a dialog holds, with the toasts over it as long as no other dialog lies there. */
export default function Surface({ isLeaving, children }: Props) {
  const [self] = useState(() => ({}));
  // Before anything is said: who closes a dialog to tell something tells it to the page.
  useLayoutEffect(() => (isLeaving ? undefined : putOnTop(self)), [self, isLeaving]);
  return (
    <Standing value={self}>
      {children}
      <Toasts />
    </Standing>
  );
}
