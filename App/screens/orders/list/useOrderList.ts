import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';

/**
 * The customer's orders, asked for anew whenever the list comes to the front: an order may have been
 * placed, paid or cancelled meanwhile. Those that are known stay in sight until the answer is here.
 */
export function useOrderList() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { orderList, orderListErr } = useAppSelector(({ order }) => order);
  const [known, setKnown] = useState(orderList);
  if (orderList && orderList !== known) setKnown(orderList);

  const load = useCallback(
    () =>
      new Promise<void>((done) => {
        dispatch(OrderActions.orderListRequest({ pageFrom: 'order_page' }, () => done()));
      }),
    [dispatch],
  );
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);

  return { rows: known, error: orderListErr, load };
}
