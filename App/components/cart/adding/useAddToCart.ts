import { useState } from 'react';
import { useCartChange } from '@/components/cart/useCartChange';
import { useIsCartBusy } from '@/components/cart/useIsCartBusy';
import { useMessages } from '@/kit/page/useMessages';
import { AskToSignIn, Navigate } from '@/navigation/NavigationService';
import { measurement } from '@/shop/analytics';
import { scanMark } from '@/shop/scanMark';
import { customerOf } from '@/store/customer';
import { useAppSelector } from '@/store/hooks';
import type { PickupSelection } from '@/types/availability';
import type { AddToCartProps } from './addToCartProps';
import { cartAddition } from './cartAddition';

const DONE = 'Berhasil ditambahkan ke keranjang';

/** After an addition on these pages the cart opens. */
const pagesThatOpenCart: AddToCartProps['page'][] = ['purchaseditem', 'memberUpgrade'];

const openCart = () => Navigate('CartPage', { AddToCartButton: true });

/** Puts a product into the cart and tells the shopper the result. */
export function useAddToCart(props: AddToCartProps) {
  const { page, activeVariant, quantity = 1, itmData, utmParameter, route, modal } = props;
  const cart = useCartChange();
  const isCartBusy = useIsCartBusy();
  const customer = useAppSelector(customerOf);
  const deviceToken = useAppSelector(({ auth }) => auth.dataDeviceToken?.device_token);
  const storeCode = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const [isAdding, setIsAdding] = useState(false);
  const { isHere, tellIfGone } = useMessages(props.payload?.name);

  const report = (failure: string | null) => {
    if (failure !== null) {
      props.callSnackbar?.(failure, 'error');
      return;
    }
    if (pagesThatOpenCart.includes(page)) {
      modal?.current?.setModal(false);
      openCart();
      return;
    }
    props.modalHide?.();
    if (page || !props.callSnackbarWithAction) props.callSnackbar?.(DONE, 'success');
    else props.callSnackbarWithAction(DONE, 'Lihat Keranjang', openCart);
  };

  const add = (selection?: PickupSelection) => {
    const { sku } = activeVariant ?? {};
    // On a slow phone, both taps of a double tap may arrive before the next render.
    if (!sku || isAdding) return;
    if (!customer) {
      AskToSignIn();
      return;
    }
    const isInStore = route?.name === 'ProductDetailPageStore';
    cart.add(
      cartAddition({
        sku,
        quantity,
        selection,
        customerId: customer.customer_id,
        deviceToken,
        ...(isInStore && { storeCode, scanMark: scanMark(route.params?.isScanned) }),
        utmParameter,
        itmData: itmData ?? route?.params?.itmParameter ?? route?.params?.itmData,
      }),
      (failure) => {
        setIsAdding(false);
        if (isHere()) report(failure);
        else tellIfGone(failure ?? DONE);
      },
    );
    measurement.logEvent('add_to_cart', { items: [{ item_id: sku, quantity: Number(quantity) }] });
    setIsAdding(true);
  };

  return { add, isAdding, isCartBusy };
}
