import { useState } from 'react';
import { useCart } from '@/components/cart/useCart';
import { useHandOver } from '@/components/cart/useHandOver';
import { customerSession } from '@/http/customerSession';
import { useMessages } from '@/kit/page/useMessages';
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

  // A customer who has closed the sheet, or opened another page, isn't taken to the payment.
  const { isHere, tell } = useMessages('Membership');

  const [isSameSession] = useState(customerSession.createCheck);
  const stop = () => setIsBuying(false);
  /** The failure may come long after the tap, when somebody else is signed in. */
  const tellFailure = (failure: string | null) => {
    if (failure !== null && isSameSession()) tell(failure);
  };

  const pay = async () => {
    const cartResult = await settled(tellFailure);
    if (!cartResult || !isHere()) return stop();
    dispatch(CartActions.cartResetSuccess());
    handOver((failure, openPayment) => {
      tellFailure(failure);
      if (failure !== null || !isHere()) return stop();
      onHandedOver();
      openPayment();
    });
  };

  const buy = async () => {
    setIsBuying(true);
    const cartResult = await settled(tellFailure);
    if (!cartResult || !isHere()) return stop();
    const change = {
      device_token: deviceToken,
      store_code_new_retail: '',
      customer: { customer_id: user?.customer_id },
      items: membershipOrder(cartResult.cart?.items ?? [], user),
    };
    dispatch(
      CartActions.cartUpdateRequest(change, (failure) => {
        tellFailure(failure);
        if (failure === null) pay();
        else stop();
      }),
    );
  };

  return { buy, isBuying };
}
