import { createContext, type ReactNode } from 'react';

export interface ShownProps {
  isShown: boolean;
  children: ReactNode;
}

/** Tells the `Shown` around a part that next to nothing is left in it. */
export const MarkEmpty = createContext<(isEmpty: boolean) => void>(() => {});
