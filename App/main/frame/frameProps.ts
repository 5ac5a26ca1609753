import type { ReactNode } from 'react';

export interface FrameProps {
  /** Its customer has to sign in again before anybody sees it. */
  isWaiting?: boolean;
  /** Who listens stays at the tab bar. */
  isTab?: boolean;
  children: ReactNode;
}
