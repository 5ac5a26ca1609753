import { useEffect, useState } from 'react';

/** False in a component's first render, which can leave out what may wait for the second. */
export function useHasMounted() {
  const [hasMounted, setHasMounted] = useState(false);
  useEffect(() => setHasMounted(true), []);
  return hasMounted;
}
