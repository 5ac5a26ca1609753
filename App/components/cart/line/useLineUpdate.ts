import { changeOf } from '@/shop/cartLines';
import type { CartItem } from '@/types/cart';
import { useCartPage } from '../CartPageContext';
import { useCartChange } from '../useCartChange';

/** Changes one line of the cart. If the back end refuses, the page shows why. */
export function useLineUpdate(line: CartItem) {
  const { update } = useCartChange();
  const { callSnackbarWithAction } = useCartPage();
  return (change: Parameters<typeof changeOf>[1]) =>
    update([changeOf(line, change)], (failure) => {
      if (failure) callSnackbarWithAction?.(failure);
    });
}
