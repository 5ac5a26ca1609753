import { useState } from 'react';
import { haveChanged } from '@/http/subjects';
import { useEachVisit } from '@/kit/page/useEachVisit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';

/** The customer's orders. Those that are known stay in sight while they are asked for anew. */
export function useOrderList() {
  const dispatch = useAppDispatch();
  const { orderList, orderListErr } = useAppSelector(({ order }) => order);
  const [known, setKnown] = useState(orderList);
  if (orderList && orderList !== known) setKnown(orderList);

  const load = () =>
    new Promise<void>((done) => {
      dispatch(OrderActions.orderListRequest({ pageFrom: 'order_page' }, () => done()));
    });
  // The shop goes on with them while the shopper looks at other pages.
  useEachVisit((isReturn) => {
    if (isReturn) haveChanged(['orders']);
    else load();
  });

  return { rows: known, error: orderListErr, load };
}
