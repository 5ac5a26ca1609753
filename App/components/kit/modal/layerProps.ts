import type { ReactNode } from 'react';

export interface LayerProps {
  role: 'dialog' | 'alertdialog';
  label?: string;
  /** The back key, Escape, or a screen reader's gesture to leave. Missing while it is on its way out. */
  onRequestClose?: () => void;
  children: ReactNode;
}
