import { useDeferredValue } from 'react';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether the cart is loading, for the many controls that are disabled meanwhile. The value is
 * deferred, so that the tapped control rerenders before all the others.
 */
export const useIsCartBusy = () => useDeferredValue(useAppSelector(({ cart }) => cart.fetching));
