import { useMessages } from '@/kit/page/useMessages';
import { Navigate } from '@/navigation/NavigationService';

/** The messages of a page with products. One about a wish leads to the wishlist. */
export function useWishMessages() {
  const { snackbar, tell, tellWithAction } = useMessages('Wishlist');
  const tellWish = (message = '') =>
    tellWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage'));
  return { snackbar, tell, tellWish };
}

export type WishMessages = ReturnType<typeof useWishMessages>;
