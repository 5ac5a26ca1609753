import type { ReactNode } from 'react';

export interface FrameProps {
  /** Its customer has to sign in again before anybody sees it. */
  isWaiting?: boolean;
  children: ReactNode;
}
