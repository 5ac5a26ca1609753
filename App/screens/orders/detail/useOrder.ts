import { useCallback, useEffect, useLayoutEffect } from 'react';
import { refetchTags } from '@/http/tags';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import type { OrderData } from '@/navigation/params';
import { hasNumber } from '@/shop/orderNumbers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';
import { isUnpaid } from './shipment/facts';

/**
 * An order's record, dropped when its page closes. The order stays on the screen while it is
 * refetched; an order with another number, which the store may still hold, isn't shown.
 */
export function useOrder({ order_id, email }: OrderData) {
  const dispatch = useAppDispatch();
  const { data, answeredAt, loadingId, err, isMissing } = useAppSelector(({ order }) => order);
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  const load = useCallback(() => {
    dispatch(OrderActions.orderRequest(order_id, email, 'order_page'));
  }, [order_id, email, dispatch]);

  // Runs before the first paint, because the store may still hold another order.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in or sign-out has dropped the order
  useLayoutEffect(() => {
    load();
  }, [customer, load]);
  useEffect(
    () => () => {
      dispatch(OrderActions.orderInitHideDiv());
    },
    [dispatch],
  );

  // The order's status may have changed while the shopper looked at other pages.
  const refetch = () => refetchTags(['orders']);
  useInFrontEffect((isReturn) => {
    if (isReturn) refetch();
  });
  const deadline = data && isUnpaid(data.status) ? data.payment.expire_transaction : null;
  useWhenDue([deadline], answeredAt, refetch);

  const isLoading = loadingId === null ? !data && err === null : !hasNumber(data, loadingId);
  return {
    order: isLoading ? null : data,
    isLoading,
    error: err,
    isMissing,
    refresh: load,
  };
}
