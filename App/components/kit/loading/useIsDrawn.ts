import { useEffect, useState } from 'react';

/** False in a component's first drawing, which stands the sooner for what it leaves out. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => setIsDrawn(true), []);
  return isDrawn;
}
