import { useEffect, useEffectEvent, useRef } from 'react';
import { useHere } from '@/kit/page/useHere';
import type { AppNavigationObject } from '@/navigation/params';

/**
 * Returns a function that opens the payment of a cart. The payment of `waitingCart` opens by
 * itself, but only once.
 */
export function usePayment(navigation: AppNavigationObject, waitingCart?: string | null) {
  const { whenHere } = useHere();
  const openedCartId = useRef<string>(null);
  const pay = (cart_id: string) => {
    openedCartId.current = cart_id;
    whenHere(() => navigation.navigate('PaymentPage', { cart_id, from: 'ConfirmationReorder' }));
  };
  const payWaiting = useEffectEvent(pay);
  useEffect(() => {
    if (waitingCart && waitingCart !== openedCartId.current) payWaiting(waitingCart);
  }, [waitingCart]);
  return pay;
}
