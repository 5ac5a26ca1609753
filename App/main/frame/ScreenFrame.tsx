import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Covered from '@/kit/page/Covered';
import Front from '@/kit/page/Front';
import MoveScreenReaderHere from './MoveScreenReaderHere';

interface Props {
  /** The screen reader stays at the tab bar, and isn't moved to the screen. */
  isTab?: boolean;
  children: ReactNode;
}

/** Holds one screen. */
export default function ScreenFrame({ isTab, children }: Props) {
  const isInFront = useIsFocused();
  return (
    <Covered isCovered={!isInFront}>
      <Front isInFront={isInFront}>
        <DoubleTapGuard>
          {isTab ? (
            children
          ) : (
            <MoveScreenReaderHere isInFront={isInFront}>{children}</MoveScreenReaderHere>
          )}
        </DoubleTapGuard>
      </Front>
    </Covered>
  );
}
