import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Front from '@/kit/page/Front';

/** Whether a covered screen leaves the view hierarchy to save memory; it keeps its place. */
export const detachPreviousScreen = true;

/** Holds one screen. */
export default function ScreenFrame({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Front isInFront={isFocused}>
      <DoubleTapGuard isInFront={isFocused}>{children}</DoubleTapGuard>
    </Front>
  );
}
