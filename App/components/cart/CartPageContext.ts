import { usePageContext } from '@/kit/context/PageContext';
import type { SnackbarRef } from '@/kit/page/Snackbar';

/** What the cart's screen gives to its parts. On other screens each field may be missing. */
export interface CartPageContext {
  callSnackbar: SnackbarRef['call'];
  callSnackbarWithAction: SnackbarRef['callWithAction'];
  referrerPage?: string;
}

export const useCartPage = () => usePageContext<CartPageContext>();
