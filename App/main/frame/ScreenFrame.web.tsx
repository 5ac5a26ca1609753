import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Covered from '@/kit/page/Covered';
import Front from '@/kit/page/Front';

/** The lists of a covered screen stay scrolled as they were. */
export const detachPreviousScreen = false;

export default function ScreenFrame({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Covered isCovered={!isFocused}>
      <Front isInFront={isFocused}>
        <DoubleTapGuard isInFront={isFocused}>{children}</DoubleTapGuard>
      </Front>
    </Covered>
  );
}
