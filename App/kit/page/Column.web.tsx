import type { ReactNode } from 'react';

/** A browser's page draws the column: public/index.html. */
export default function Column({ children }: { children: ReactNode; style?: unknown }) {
  return children;
}
