import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import DoubleTapGuard from '@/components/kit/motion/DoubleTapGuard';

/** A browser forgets how far a list was scrolled once its screen is taken out of the layout. */
export const detachPreviousScreen = false;

export default function ScreenFrame({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const visibility = isFocused ? 'visible' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, visibility }}>
      <DoubleTapGuard isInFront={isFocused}>{children}</DoubleTapGuard>
    </div>
  );
}
