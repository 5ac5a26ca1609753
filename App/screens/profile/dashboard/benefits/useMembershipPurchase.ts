import { useState } from 'react';
import { useCart } from '@/components/cart/useCart';
import { useHandOver } from '@/components/cart/useHandOver';
import { useIsHere } from '@/components/kit/page/useIsHere';
import { CONNECTION_FAILURE } from '@/library/http/outcome';
import { Navigate } from '@/navigation/NavigationService';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { membershipOrder } from './membershipOrder';

/** Puts the membership into the cart and leads to the payment of all that is ticked there. */
export function useMembershipPurchase(onHandedOver: () => void) {
  const dispatch = useAppDispatch();
  const handOver = useHandOver();
  const { settled } = useCart();
  const user = useAppSelector((state) => state.user.user);
  const deviceToken = useAppSelector(({ auth }) => auth.dataDeviceToken?.device_token);
  const [isBuying, setIsBuying] = useState(false);
  const [failure, setFailure] = useState('');

  // A customer who has closed the sheet isn't taken to the payment.
  const isHere = useIsHere();

  const stop = (text: string) => {
    setIsBuying(false);
    setFailure(text);
  };

  const pay = async () => {
    const lines = await settled();
    if (!lines) return stop(CONNECTION_FAILURE);
    if (!isHere()) return;
    dispatch(CartActions.cartResetSuccess());
    handOver((refusal, answer) => {
      if (refusal !== null) return stop(refusal);
      if (!isHere()) return;
      onHandedOver();
      Navigate('PaymentPage', { utmParameter: '', payment_cart_id: answer?.payment_cart_id });
    });
  };

  const buy = async () => {
    setIsBuying(true);
    setFailure('');
    const lines = await settled();
    if (!lines) return stop(CONNECTION_FAILURE);
    if (!isHere()) return;
    const change = {
      device_token: deviceToken,
      store_code_new_retail: '',
      customer: { customer_id: user?.customer_id },
      items: membershipOrder(lines, user),
    };
    dispatch(
      CartActions.cartUpdateRequest(change, (refusal) => {
        if (refusal === null) pay();
        else stop(refusal);
      }),
    );
  };

  return { buy, isBuying, failure };
}
