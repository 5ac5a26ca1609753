import { refetchTags } from '@/http/tags';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { useLastValue } from '@/kit/page/useLastValue';
import { useAppSelector, useLoad } from '@/store/hooks';
import OrderActions from '@/store/order';

/** The customer's orders. The loaded ones stay on the screen while they are refetched. */
export function useOrderList() {
  const request = useLoad();
  const { orderList, orderListErr } = useAppSelector(({ order }) => order);
  const rows = useLastValue(orderList);

  const load = () => request(OrderActions.orderListRequest({ pageFrom: 'order_page' }));
  // The orders' statuses may have changed while the shopper looked at other pages.
  useInFrontEffect((isReturn) => {
    if (isReturn) refetchTags(['orders']);
    else load();
  });

  return { rows, error: orderListErr, load };
}
