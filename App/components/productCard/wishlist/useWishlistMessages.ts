import { useMessages } from '@/kit/page/useMessages';
import { Navigate } from '@/navigation/NavigationService';

/** The messages of a page with products. One about a wish leads to the wishlist. */
export function useWishlistMessages() {
  const { snackbar, tell, tellWithAction } = useMessages('Wishlist');
  const tellWithWishlistLink = (message = '') =>
    tellWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage'));
  return { snackbar, tell, tellWithWishlistLink };
}

export type WishlistMessages = ReturnType<typeof useWishlistMessages>;
