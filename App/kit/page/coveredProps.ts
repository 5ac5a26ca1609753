import { createContext, type ReactNode } from 'react';

export interface CoveredProps {
  isCovered: boolean;
  children: ReactNode;
}

/** Tells the `Covered` around a part that next to nothing is left in it. */
export const MarkEmpty = createContext<(isEmpty: boolean) => void>(() => {});
