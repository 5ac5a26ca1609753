import { useEffect, useState } from 'react';

/** How long products that are there already wait for what stands above them. */
const TIMEOUT_MS = 800;

/**
 * Whether a list's products can show: what the editors put above them would push them from under
 * the finger. Call `arrived` once that is known.
 */
export function useHead(hasProducts: boolean) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (!hasProducts) return;
    const timer = setTimeout(() => setIsReady(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [hasProducts]);
  return { isReady, arrived: () => setIsReady(true) };
}
