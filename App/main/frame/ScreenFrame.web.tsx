import { useIsFocused } from '@react-navigation/native';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Covered from '@/kit/page/Covered';
import Front from '@/kit/page/Front';
import type { FrameProps } from './frameProps';
import LeadHere from './LeadHere';

/** The lists of a covered screen stay scrolled as they were. */
export const detachPreviousScreen = false;

export default function ScreenFrame({ isWaiting = false, isTab, children }: FrameProps) {
  const isInFront = useIsFocused() && !isWaiting;
  return (
    <Covered isCovered={!isInFront}>
      <Front isInFront={isInFront}>
        <DoubleTapGuard isInFront={isInFront}>
          {isTab ? children : <LeadHere isInFront={isInFront}>{children}</LeadHere>}
        </DoubleTapGuard>
      </Front>
    </Covered>
  );
}
