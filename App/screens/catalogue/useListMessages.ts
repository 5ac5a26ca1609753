import { useEffect, useEffectEvent } from 'react';
import { useMessages } from '@/kit/page/useMessages';
import { Navigate } from '@/navigation/NavigationService';

/**
 * The message bar of a product list. After a new wish it offers to open the wishlist. While
 * `failure` is set, it shows why the list wasn't updated and offers another try.
 */
export function useListMessages(failure: string, retry: () => void) {
  const { snackbar: bar, tellWithAction } = useMessages('Wishlist');

  const offerRetry = useEffectEvent(() =>
    bar.current?.callWithAction(failure, 'Coba Lagi', retry, 0),
  );
  const endOffer = useEffectEvent(() => bar.current?.close(1));
  useEffect(() => {
    if (!failure) return;
    offerRetry();
    return () => endOffer();
  }, [failure]);

  const showWish = (message = '') =>
    tellWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage'));

  return { bar, showWish };
}
