import { type ReactNode, useContext, useEffect, useState } from 'react';
import { createScreenFocus, ScreenFocusContext } from '@/http/screenFocus';
import { IsOnTop } from '@/theme/IsOnTop';
import { EnclosingDialogContext, useTopmostDialog } from '../toast/dialogStack';
import { InFront, useInFront } from './useInFront';

interface Props {
  isInFront: boolean;
  children: ReactNode;
}

/** Tells all components in a screen, or in a tab, whether it is in front. */
export default function Front({ isInFront: isFocused, children }: Props) {
  const isInFront = useInFront() && isFocused;
  // Texts that a dialog covers aren't announced either.
  const isUppermost = useTopmostDialog() === useContext(EnclosingDialogContext);
  const [focus] = useState(() => createScreenFocus(isInFront));
  useEffect(() => focus.follow(), [focus]);
  useEffect(() => {
    focus.setInFront(isInFront);
    return () => focus.setInFront(false);
  }, [focus, isInFront]);
  return (
    <InFront value={isInFront}>
      <ScreenFocusContext value={focus}>
        <IsOnTop value={isInFront && isUppermost}>{children}</IsOnTop>
      </ScreenFocusContext>
    </InFront>
  );
}
