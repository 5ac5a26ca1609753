import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import InSight from '@/kit/page/InSight';
import Shown from '@/kit/page/Shown';

/** The lists of a covered screen stay scrolled as they were. */
export const detachPreviousScreen = false;

export default function ScreenFrame({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Shown isShown={isFocused}>
      <InSight isShown={isFocused}>
        <DoubleTapGuard isInFront={isFocused}>{children}</DoubleTapGuard>
      </InSight>
    </Shown>
  );
}
