import type { ReactNode } from 'react';

/** In browsers, the styles of public/index.html make the column. */
export default function Column({ children }: { children: ReactNode; style?: unknown }) {
  return children;
}
