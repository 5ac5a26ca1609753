import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCart } from '@/components/cart/useCart';
import { useHandOver } from '@/components/cart/useHandOver';
import { CONNECTION_FAILURE } from '@/http/outcome';
import { useIsHere } from '@/kit/page/useIsHere';
import { Navigate } from '@/navigation/NavigationService';
import { MEMBERSHIP } from '@/shop/memberships';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { membershipOrder } from './membershipOrder';

/** Puts the membership into the cart and leads to the payment of all that is ticked there. */
export function useMembershipPurchase(onHandedOver: () => void) {
  const dispatch = useAppDispatch();
  const handOver = useHandOver();
  const { settled, remove } = useCart();
  const user = useAppSelector((state) => state.user.user);
  const deviceToken = useAppSelector(({ auth }) => auth.dataDeviceToken?.device_token);
  const [isBuying, setIsBuying] = useState(false);
  const [failure, setFailure] = useState('');

  // A customer who has closed the sheet isn't taken to the payment.
  const isHere = useIsHere();

  /** The membership lies in the cart, and its payment page hasn't opened yet. */
  const isWaiting = useRef(false);
  const takeBack = () => {
    if (isWaiting.current) remove([{ sku: MEMBERSHIP }]);
    isWaiting.current = false;
  };
  const leave = useEffectEvent(takeBack);
  useEffect(() => () => leave(), []);

  const stop = (text: string) => {
    setIsBuying(false);
    setFailure(text);
  };

  const pay = async () => {
    const held = await settled();
    if (!isHere()) return;
    if (!held) return stop(CONNECTION_FAILURE);
    dispatch(CartActions.cartResetSuccess());
    handOver((refusal, answer) => {
      if (!isHere()) return;
      if (refusal !== null) return stop(refusal);
      isWaiting.current = false;
      onHandedOver();
      Navigate('PaymentPage', { utmParameter: '', payment_cart_id: answer?.payment_cart_id });
    });
  };

  const buy = async () => {
    setIsBuying(true);
    setFailure('');
    const held = await settled();
    if (!held) return stop(CONNECTION_FAILURE);
    if (!isHere()) return;
    const change = {
      device_token: deviceToken,
      store_code_new_retail: '',
      customer: { customer_id: user?.customer_id },
      items: membershipOrder(held.cart?.items ?? [], user),
    };
    dispatch(
      CartActions.cartUpdateRequest(change, (refusal) => {
        if (refusal !== null) return stop(refusal);
        isWaiting.current = true;
        if (isHere()) pay();
        else takeBack();
      }),
    );
  };

  return { buy, isBuying, failure };
}
