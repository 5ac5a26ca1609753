import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { IsOnTop } from '@/theme/IsOnTop';
import { EnclosingDialogContext, putOnTop, useTopmostDialog } from './dialogStack';
import Toasts from './Toasts';

interface Props {
  isLeaving: boolean;
  children: ReactNode;
}

/** The content of a dialog, with the app's toasts over it while no other dialog covers it. */
export default function Surface({ isLeaving, children }: Props) {
  const below = useContext(EnclosingDialogContext);
  const [dialog] = useState(() => ({ below }));
  // A layout effect: a message that is sent as the dialog closes belongs to the page already.
  useLayoutEffect(() => (isLeaving ? undefined : putOnTop(dialog)), [dialog, isLeaving]);
  const isUppermost = useTopmostDialog() === dialog;
  return (
    <EnclosingDialogContext value={dialog}>
      <IsOnTop value={isUppermost}>{children}</IsOnTop>
      <Toasts />
    </EnclosingDialogContext>
  );
}
