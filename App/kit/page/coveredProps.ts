import type { ReactNode } from 'react';

export interface CoveredProps {
  isCovered: boolean;
  children: ReactNode;
}
