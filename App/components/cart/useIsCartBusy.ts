import { useDeferredValue } from 'react';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether the cart is loading, for the many controls that take no taps meanwhile. They are drawn
 * after what the shopper has tapped.
 */
export const useIsCartBusy = () => useDeferredValue(useAppSelector(({ cart }) => cart.fetching));
