import { useEffect, useState } from 'react';

/** False in a component's first drawing. What is left out then comes with the second one. */
export function useIsDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => setIsDrawn(true), []);
  return isDrawn;
}
