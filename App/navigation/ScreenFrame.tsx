import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';
import DoubleTapGuard from '@/components/kit/motion/DoubleTapGuard';
import ScreenLoading from './ScreenLoading';

/** Whether a covered screen leaves the view hierarchy to save memory; it keeps its place. */
export const detachPreviousScreen = true;

/** Holds one screen, whose code may still be on its way. */
export default function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <DoubleTapGuard isInFront={useIsFocused()}>
      <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
    </DoubleTapGuard>
  );
}
