import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { IsOnTop } from '@/theme/SaidText';
import { putOnTop, Standing, useUppermost } from './surfaces';
import Toasts from './Toasts';

interface Props {
  isLeaving: boolean;
  children: ReactNode;
}

/** What a dialog holds, with the toasts over it as long as no other dialog lies there. */
export default function Surface({ isLeaving, children }: Props) {
  const below = useContext(Standing);
  const [self] = useState(() => ({ below }));
  // Before anything is said: who closes a dialog to tell something tells it to the page.
  useLayoutEffect(() => (isLeaving ? undefined : putOnTop(self)), [self, isLeaving]);
  const isUppermost = useUppermost() === self;
  return (
    <Standing value={self}>
      <IsOnTop value={isUppermost}>{children}</IsOnTop>
      <Toasts />
    </Standing>
  );
}
