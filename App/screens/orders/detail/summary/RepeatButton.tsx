import { usePageContext } from '@/kit/context/PageContext';
import Button from '@/kit/controls/Button';
import type { AppNavigationObject } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';
import { useChange } from '@/store/useChange';
import type { OnlineOrder } from '@/types/order';
import type { OrderPageContext } from '../OrderPageContext';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** Puts the products of an order into the cart again, and opens the cart. */
export default function RepeatButton({ order, navigation }: Props) {
  const { tell, isHere } = usePageContext<OrderPageContext>();
  const { order_no, device, store_code } = order;
  const { isSending, send } = useChange(OrderActions.orderRecreateRequest);
  const cartId = useAppSelector(({ cart }) => cart.data?.minicart_id ?? '');
  const repeat = () => {
    send({ reserved_order_no: order_no, minicart_id: cartId, device, store_code }, (failure) => {
      if (failure === null && isHere?.()) navigation.navigate('CartPage');
      else tell?.(failure ?? 'Barang sudah ada di keranjang Anda');
    });
    trackMixpanel(eventType.ULANGI_PESANAN, { Location: 'Pesanan Saya' });
  };
  return <Button fullWidth title="Ulangi Pesanan" busy={isSending} onPress={repeat} />;
}
