import { useStore } from 'react-redux';
import { tickedOf } from '@/shop/cartLines';
import { paymentCart } from '@/shop/paymentCart';
import CartActions from '@/store/cart';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';

/**
 * Hands the ticked lines of the cart over to the payment service, which answers with the id of its
 * own cart.
 */
export function useHandOver() {
  const store = useStore<RootState>();
  return async (callback: Callback<{ payment_cart_id: string }>) => {
    const payment_cart_id = await paymentCart.id();
    const { minicart_id, device, items = [] } = store.getState().cart.data ?? {};
    const selected_count = tickedOf(items).length;
    store.dispatch(
      CartActions.cartProcessRequest(
        { minicart_id, device, selected_count, payment_cart_id },
        '',
        callback,
      ),
    );
  };
}
