import { useEffect, useState } from 'react';

/** How long products that are there already wait for what stands above them. */
const TIMEOUT_MS = 800;

/**
 * Where the editors' part of a list goes: above the products when it is known in time, as it would
 * push them from under the finger; else among them, further down. Undefined while they wait for it.
 */
export function useHead(list: string, hasProducts: boolean, isKnown: boolean) {
  const [decided, decide] = useState<{ list: string; place: 'above' | 'below' }>();
  const place = decided?.list === list ? decided.place : undefined;
  if (hasProducts && isKnown && !place) decide({ list, place: 'above' });

  const isWaiting = hasProducts && !place;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => decide({ list, place: 'below' }), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, list]);
  return place;
}
