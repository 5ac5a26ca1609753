import { useEffect } from 'react';
import { invalidateTags } from '@/http/tags';
import { useInFront } from '@/kit/page/useInFront';

/**
 * For a code that a store's till scans or asks for: what the purchase there has changed is refetched
 * as soon as the shopper leaves the code.
 */
export function useTillCode(isOpen = true) {
  const isShown = useInFront() && isOpen;
  useEffect(() => {
    if (!isShown) return;
    return () => invalidateTags(['points', 'profile', 'purchases', 'stamps', 'vouchers']);
  }, [isShown]);
}
