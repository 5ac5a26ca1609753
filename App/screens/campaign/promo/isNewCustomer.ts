import type { Store } from 'redux';
import OrderActions from '@/store/order';
import type { RootState } from '@/store/records';

/** How long a campaign waits for the customer's orders, in milliseconds. */
const PATIENCE = 2000;

/**
 * Whether the shopper gets the campaign for new customers. The back end decides; where it doesn't,
 * guests and customers without orders get it.
 */
export function isNewCustomer({ getState, dispatch }: Store<RootState>) {
  const hasNoOrders = () => !getState().order.orderList?.length;
  const { user } = getState().auth;
  if (!user) return true;
  if (user.is_customer_new) return String(user.is_customer_new);
  if (!hasNoOrders()) return false;
  return new Promise<boolean>((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      resolve(hasNoOrders());
    };
    const timer = setTimeout(finish, PATIENCE);
    dispatch(OrderActions.orderListRequest(undefined, finish));
  });
}
