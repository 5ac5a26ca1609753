import type { ReactNode } from 'react';
import { useIsDrawn } from './useIsDrawn';

/** Builds its children, and reads their code, once what surrounds them is drawn. */
export default function AfterDrawing({ children }: { children: () => ReactNode }) {
  return useIsDrawn() ? children() : null;
}
