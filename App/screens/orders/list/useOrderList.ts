import { useState } from 'react';
import { invalidateTags } from '@/http/tags';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';

/** The customer's orders. The loaded ones stay on the screen while they are refetched. */
export function useOrderList() {
  const dispatch = useAppDispatch();
  const { orderList, orderListErr } = useAppSelector(({ order }) => order);
  const [knownOrders, setKnownOrders] = useState(orderList);
  if (orderList && orderList !== knownOrders) setKnownOrders(orderList);

  const load = () =>
    new Promise<void>((done) => {
      dispatch(OrderActions.orderListRequest({ pageFrom: 'order_page' }, () => done()));
    });
  // The orders may have moved on while the shopper looked at other pages.
  useInFrontEffect((isReturn) => {
    if (isReturn) invalidateTags(['orders']);
    else load();
  });

  return { rows: knownOrders, error: orderListErr, load };
}
