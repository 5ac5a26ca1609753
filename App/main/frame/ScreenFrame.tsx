import { useIsFocused } from '@react-navigation/native';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Covered from '@/kit/page/Covered';
import Front from '@/kit/page/Front';
import type { FrameProps } from './frameProps';
import LeadHere from './LeadHere';

/** Whether a covered screen leaves the view hierarchy to save memory; it keeps its place. */
export const detachPreviousScreen = true;

/** Holds one screen. */
export default function ScreenFrame({ isWaiting = false, isTab, children }: FrameProps) {
  const isInFront = useIsFocused() && !isWaiting;
  return (
    <Covered isCovered={isWaiting}>
      <Front isInFront={isInFront}>
        <DoubleTapGuard isInFront={isInFront}>
          {isTab ? children : <LeadHere isInFront={isInFront}>{children}</LeadHere>}
        </DoubleTapGuard>
      </Front>
    </Covered>
  );
}
