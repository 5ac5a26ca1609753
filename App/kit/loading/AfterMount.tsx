import type { ReactNode } from 'react';
import { useHasMounted } from './useHasMounted';

/** Renders its children, and evaluates their code, once the components around them have mounted. */
export default function AfterMount({ children }: { children: () => ReactNode }) {
  return useHasMounted() ? children() : null;
}
