import { useCallback, useEffect, useLayoutEffect } from 'react';
import { haveChanged } from '@/http/subjects';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import { useEachVisit } from '@/kit/page/useEachVisit';
import type { OrderData } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OrderActions from '@/store/order';
import type { OnlineOrder } from '@/types/order';
import { isUnpaid } from './shipment/facts';

/** Whether it is the number of the order or of one of its invoices. */
const hasNumber = (order: OnlineOrder | null, number: string): boolean => {
  const invoices = order?.shipment.map(({ invoice_no }) => invoice_no) ?? [];
  return [order?.order_no, ...invoices].some(
    (each) => String(each).toUpperCase() === number.toUpperCase(),
  );
};

/**
 * An order's record, dropped when its page closes. The order stays in sight while it is asked for
 * anew; one that was held before, under another number, doesn't.
 */
export function useOrder({ order_id, email }: OrderData) {
  const dispatch = useAppDispatch();
  const { data, answeredAt, asked, err, isMissing } = useAppSelector(({ order }) => order);
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  const load = useCallback(() => {
    dispatch(OrderActions.orderRequest(order_id, email, 'order_page'));
  }, [order_id, email, dispatch]);

  // Before anything is drawn: another order may still be there.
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

  // The shop goes on with it while the shopper looks at other pages.
  const renew = () => haveChanged(['orders']);
  useEachVisit((isReturn) => {
    if (isReturn) renew();
  });
  const deadline = data && isUnpaid(data.status) ? data.payment.expire_transaction : null;
  useWhenDue([deadline], answeredAt, renew);

  const isAwaited = asked === null ? !data && err === null : !hasNumber(data, asked);
  return {
    order: isAwaited ? null : data,
    isAwaited,
    error: err,
    isMissing,
    reload: load,
  };
}
