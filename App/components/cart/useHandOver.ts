import { useStore } from 'react-redux';
import { Navigate } from '@/navigation/NavigationService';
import { tickedOf } from '@/shop/cartLines';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import type { RootState } from '@/store/records';

/**
 * Hands the ticked lines of the cart over to the payment service, which answers with the id of its
 * own cart. `next` gets why that has failed, or null and a function that opens the payment's page.
 */
export function useHandOver() {
  const store = useStore<RootState>();
  return async (next: (failure: string | null, openPayment: () => void) => void) => {
    const payment_cart_id = await paymentCart.id();
    const { minicart_id, device, items = [] } = store.getState().cart.data ?? {};
    const selected_count = tickedOf(items).length;
    store.dispatch(
      CartActions.cartProcessRequest(
        { minicart_id, device, selected_count, payment_cart_id },
        '',
        (failure, answer) =>
          next(failure, () =>
            Navigate('PaymentPage', {
              utmParameter: '',
              payment_cart_id: answer?.payment_cart_id,
            }),
          ),
      ),
    );
  };
}
