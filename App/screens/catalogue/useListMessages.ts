import { useEffect, useEffectEvent, useRef } from 'react';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import { Navigate } from '@/navigation/NavigationService';

/**
 * The message bar of a product list. It leads from a new wish to the wishlist, and while `failure`
 * says why the list below it is not the one that was asked for, it offers another try.
 */
export function useListMessages(failure: string, retry: () => void) {
  const bar = useRef<SnackbarRef>(null);

  const offerRetry = useEffectEvent(() =>
    bar.current?.callWithAction(failure, 'Coba Lagi', retry, 0),
  );
  useEffect(() => {
    if (!failure) return;
    offerRetry();
    return () => bar.current?.close(1);
  }, [failure]);

  const showWish = (message = '') =>
    bar.current?.callWithAction(message, 'Lihat Wishlist', () => Navigate('WishlistPage'));

  return { bar, showWish };
}
