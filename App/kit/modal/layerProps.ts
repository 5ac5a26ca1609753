import type { ReactNode } from 'react';

export interface LayerProps {
  role: 'dialog' | 'alertdialog';
  label?: string;
  /**
   * Runs on the back key, Escape, and a screen reader's gesture to leave. Missing while the modal
   * closes.
   */
  onRequestClose?: () => void;
  /** Another screen lies over its own. */
  isCovered: boolean;
  children: ReactNode;
}
