import { useEffect, useState } from 'react';

/** How long loaded products wait for the editors' content above them. */
const TIMEOUT_MS = 800;

/**
 * Where the editors' content of a list shows. If it arrives in time, it shows above the products, as it
 * does where there are none. Otherwise it shows among them, further down, because it would push them
 * away under the shopper's finger. Undefined while the products wait for it.
 */
export function useHead(list: string, hasProducts: boolean, isKnown: boolean) {
  const [decided, decide] = useState<{ list: string; place: 'above' | 'below' }>();
  const place = decided?.list === list ? decided.place : undefined;
  if (isKnown && !place) decide({ list, place: 'above' });

  const isWaiting = hasProducts && !place;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => decide({ list, place: 'below' }), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, list]);
  return place;
}
