import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';
import Settling from '@/components/kit/motion/Settling';
import Arriving from './Arriving';

/** Whether a covered screen leaves the view hierarchy to save memory; it keeps its place. */
export const detachPreviousScreen = true;

/** Holds one screen, whose code may still be on its way. */
export default function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <Settling isInFront={useIsFocused()}>
      <Suspense fallback={<Arriving />}>{children}</Suspense>
    </Settling>
  );
}
