import { type ReactNode, useEffect, useState } from 'react';

/** Builds its children, and reads their code, once what surrounds them is drawn. */
export default function AfterDrawing({ children }: { children: () => ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => setIsDrawn(true), []);
  return isDrawn ? children() : null;
}
