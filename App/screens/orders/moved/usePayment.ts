import { useEffect, useEffectEvent, useRef } from 'react';
import type { AppNavigationObject } from '@/navigation/params';

/** Leads to the payment of a cart. One that waits for it is opened at once, but not again. */
export function usePayment(navigation: AppNavigationObject, waitingCart?: string | null) {
  const opened = useRef<string>(null);
  const pay = (cart_id: string) => {
    // The shopper may have gone on meanwhile.
    if (!navigation.isFocused()) return;
    opened.current = cart_id;
    navigation.navigate('PaymentPage', { cart_id, from: 'ConfirmationReorder' });
  };
  const payWaiting = useEffectEvent(pay);
  useEffect(() => {
    if (waitingCart && waitingCart !== opened.current) payWaiting(waitingCart);
  }, [waitingCart]);
  return pay;
}
