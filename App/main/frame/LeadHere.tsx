import { type ReactNode, useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { PagePlaces } from '@/kit/page/pageStart';
import { uppermost } from '@/kit/toast/surfaces';
import { isReadyRef } from '@/navigation/NavigationService';
import { leadTo } from '@/platform/screenReader';

interface Props {
  isInFront: boolean;
  children: ReactNode;
}

/** Leads who listens to a screen once it is in front. */
export default function LeadHere({ isInFront, children }: Props) {
  const start = useRef<HostInstance>(null);
  const left = useRef<HostInstance>(null);

  // Before the screen itself has anything to say.
  useLayoutEffect(() => {
    // To what the app begins with, and to a dialog, the system leads.
    if (!isInFront || !isReadyRef.current) return;
    const control = left.current;
    left.current = null;
    return leadTo(() => {
      if (uppermost()) return null;
      return control?.isConnected ? control : start.current;
    });
  }, [isInFront]);

  const leaveFrom = (control: HostInstance) => {
    left.current = control;
  };
  return <PagePlaces value={{ start, leaveFrom }}>{children}</PagePlaces>;
}
