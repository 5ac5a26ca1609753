import type { ReactNode } from 'react';

export interface TurnedWithoutTouchProps {
  onTurn: (by: 1 | -1) => void;
  children: ReactNode;
}
