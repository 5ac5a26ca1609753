import { useEffect, useState } from 'react';

/** How long loaded products wait for the editors' content above them. */
const TIMEOUT_MS = 800;

/**
 * Where the editors' content of a list shows: above the products if it arrives in time, or if there
 * are none. Otherwise it shows further down among them, because it would push them away under the
 * shopper's finger. Undefined while the products wait for it.
 */
export function useCmsBlockPlace(list: string, hasProducts: boolean, isKnown: boolean) {
  const [decision, decide] = useState<{ list: string; place: 'above' | 'below' }>();
  const place = decision?.list === list ? decision.place : undefined;
  if (isKnown && !place) decide({ list, place: 'above' });

  const isWaiting = hasProducts && !place;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => decide({ list, place: 'below' }), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, list]);
  return place;
}
