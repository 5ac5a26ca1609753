import { GENERAL_FAILURE, refused } from '@/http/outcome';
import { type Send, sendForOne } from '@/http/send';
import { sendOnce } from '@/http/sendOnce';
import { requests } from '@/shop/requests';
import type { OnlineOrder, OrderCancellation } from '@/types/order';

/** Only `error: null` says that the order is cancelled. Any other answer is a refusal. */
async function cancel(send: Send, cancellation: OrderCancellation) {
  const answer = await send(requests.cancelOrder, cancellation);
  return answer.ok && answer.data?.error !== null
    ? refused(answer.data?.message || GENERAL_FAILURE)
    : answer;
}

export async function cancelOrder(
  { order_no, customer }: OnlineOrder,
  reason: Omit<OrderCancellation, 'order_no'>,
) {
  const send = await sendForOne();
  return sendOnce({
    names: [`cancel ${order_no}`],
    choice: reason,
    send: () => cancel(send, { order_no, ...reason }),
    read: () => send(requests.getOrder, order_no, customer.email),
    find: (order) => (order?.status === 'canceled' ? null : undefined),
    isGrave: true,
    shownIn: 'status pesanan Anda',
  });
}
