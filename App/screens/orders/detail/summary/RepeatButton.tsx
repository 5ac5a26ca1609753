import { usePageContext } from '@/components/kit/context/PageContext';
import Button from '@/components/kit/controls/Button';
import { eventType, trackMixpanel } from '@/library/analytics';
import type { AppNavigationObject } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';
import type { OnlineOrder } from '@/types/order';
import type { OrderPageContext } from '../OrderPageContext';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** Puts all that was ordered into the cart once more, and leads there. */
export default function RepeatButton({ order, navigation }: Props) {
  const dispatch = useAppDispatch();
  const { callSnackbar } = usePageContext<OrderPageContext>();
  const isRepeating = useAppSelector((state) => state.order.fetchingRecreate);
  const cartId = useAppSelector(({ cart }) => cart.data?.minicart_id ?? '');
  const repeat = () => {
    const { order_no, device, store_code } = order;
    dispatch(
      OrderActions.orderRecreateRequest(
        { reserved_order_no: order_no, minicart_id: cartId, device, store_code },
        (failure) => {
          if (failure) callSnackbar?.(failure);
          else if (navigation.isFocused()) navigation.navigate('CartPage');
        },
      ),
    );
    trackMixpanel(eventType.ULANGI_PESANAN, { Location: 'Pesanan Saya' });
  };
  return <Button fullWidth title="Ulangi Pesanan" busy={isRepeating} onPress={repeat} />;
}
