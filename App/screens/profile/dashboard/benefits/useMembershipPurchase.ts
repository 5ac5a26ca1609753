import { useEffect, useRef, useState } from 'react';
import { failureText, GENERAL_FAILURE, succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { paymentCart } from '@/library/paymentCart';
import { Navigate } from '@/navigation/NavigationService';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Cart } from '@/types/cart';
import { membershipOrder } from './membershipOrder';

/** Puts the membership into the cart and leads to the payment of all that is ticked there. */
export function useMembershipPurchase(onHandedOver: () => void) {
  const dispatch = useAppDispatch();
  const cartId = useAppSelector(({ cart }) => cart.data?.minicart_id);
  const user = useAppSelector((state) => state.user.user);
  const deviceToken = useAppSelector(({ auth }) => auth.dataDeviceToken?.device_token);
  const [isBuying, setIsBuying] = useState(false);
  const [failure, setFailure] = useState('');

  // Whoever has closed the sheet is not led to the payment.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const stop = (text: string) => {
    setIsBuying(false);
    setFailure(text);
  };

  const handOver = async ({ minicart_id, device, items }: Cart) => {
    const payment_cart_id = await paymentCart.id();
    if (!isOpen.current) return;
    const selected_count = items.filter(({ is_checked }) => is_checked).length;
    dispatch(CartActions.cartResetSuccess());
    dispatch(
      CartActions.cartProcessRequest(
        { minicart_id, device, selected_count, payment_cart_id },
        '',
        (refusal, answer) => {
          if (refusal !== null) return stop(refusal);
          if (!isOpen.current) return;
          onHandedOver();
          Navigate('PaymentPage', { utmParameter: '', payment_cart_id: answer?.payment_cart_id });
        },
      ),
    );
  };

  const buy = async () => {
    setIsBuying(true);
    setFailure('');
    const known = cartId ? await send(requests.getCart, cartId) : null;
    if (known && !succeeded(known)) return stop(failureText(known));
    if (!isOpen.current) return;
    const change = {
      device_token: deviceToken,
      store_code_new_retail: '',
      customer: { customer_id: user?.customer_id },
      items: membershipOrder(known?.data?.data?.items ?? [], user),
    };
    dispatch(
      CartActions.cartUpdateRequest(change, (refusal, cart) => {
        if (cart) handOver(cart);
        else stop(refusal ?? GENERAL_FAILURE);
      }),
    );
  };

  return { buy, isBuying, failure };
}
