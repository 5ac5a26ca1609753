import { type ReactNode, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { ScreenReaderPlacesContext } from '@/kit/page/screenReaderStart';
import { topmostDialog } from '@/kit/toast/dialogStack';
import { isReadyRef } from '@/navigation/NavigationService';
import { moveScreenReaderTo } from '@/platform/screenReader';

interface Props {
  isInFront: boolean;
  children: ReactNode;
}

/** Moves the screen reader to a screen once it is in front. */
export default function MoveScreenReaderHere({ isInFront, children }: Props) {
  const start = useRef<HostInstance>(null);
  const leftFrom = useRef<HostInstance>(null);

  // A layout effect, to run before the screen announces anything.
  useLayoutEffect(() => {
    // The system itself moves the screen reader to the app's first page, and to dialogs.
    if (!isInFront || !isReadyRef.current) return;
    const control = leftFrom.current;
    leftFrom.current = null;
    return moveScreenReaderTo(() => {
      if (topmostDialog()) return null;
      return control?.isConnected ? control : start.current;
    });
  }, [isInFront]);

  const leaveFrom = (control: HostInstance) => {
    leftFrom.current = control;
  };
  return (
    <ScreenReaderPlacesContext value={{ start, leaveFrom }}>{children}</ScreenReaderPlacesContext>
  );
}
