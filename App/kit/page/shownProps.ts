import type { ReactNode } from 'react';

export interface ShownProps {
  isShown: boolean;
  children: ReactNode;
}
