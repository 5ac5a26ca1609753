import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';

/** A browser forgets how far a list was scrolled once its screen is taken out of the layout. */
export const detachPreviousScreen = false;

export default function ScreenFrame({ children }: { children: ReactNode }) {
  const visibility = useIsFocused() ? 'visible' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, visibility }}>
      <Suspense fallback={null}>{children}</Suspense>
    </div>
  );
}
