import { usePageContext } from '@/kit/context/PageContext';
import type { SnackbarRef } from '@/kit/page/Snackbar';
import type { useCart } from './useCart';

/** What the cart's screen gives to its parts. On other screens each field may be missing. */
export interface CartPageContext {
  cart: ReturnType<typeof useCart>['cart'];
  deleteCheckedItem: () => void;
  callSnackbar: SnackbarRef['call'];
  callSnackbarAlert: SnackbarRef['call'];
  callSnackbarWithAction: SnackbarRef['callWithAction'];
  pageContainer: 'CartPage';
  referrerPage?: string;
}

export const useCartPage = () => usePageContext<CartPageContext>();
