import { succeeded } from '@/http/outcome';
import { readThenSend } from '@/http/readThenSend';
import { createSessionBoundSend, type Send } from '@/http/send';
import { sendOnce } from '@/http/sendOnce';
import { requests } from '@/shop/requests';
import type { OnlineOrder, OrderCancellation } from '@/types/order';
import { isExpiredOrCanceled, isUnpaid } from '../detail/shipment/facts';

/** Only `error: null` confirms a cancellation; after any other success, `find` checks the order. */
async function cancel(send: Send, cancellation: OrderCancellation) {
  const answer = await send(requests.cancelOrder, cancellation);
  const isClear = !succeeded(answer) || answer.data?.error === null;
  return isClear ? answer : { ...answer, ok: false };
}

interface Change {
  /** The order as the shopper knows it. */
  seen: OnlineOrder;
  reason: Omit<OrderCancellation, 'order_no'>;
  /** Runs in place of the cancellation if the order has been paid since, with its new record. */
  onPaid: (now: OnlineOrder) => void;
}

export function cancelOrder({ seen, reason, onPaid }: Change) {
  const { order_no, customer } = seen;
  const send = createSessionBoundSend();
  const read = () => send(requests.getOrder, order_no, customer.email);
  return sendOnce({
    names: [`cancel ${order_no}`],
    choice: reason,
    send: () =>
      readThenSend({
        read,
        objection(now) {
          if (!isUnpaid(seen.status) || isUnpaid(now.status) || isExpiredOrCanceled(now.status))
            return;
          onPaid(now);
          return 'Pesanan ini baru saja dibayar. Pilih alasan sekali lagi jika Anda tetap ingin membatalkannya.';
        },
        send: () => cancel(send, { order_no, ...reason }),
      }),
    read,
    find: (order) => (order?.status === 'canceled' ? null : undefined),
    isGrave: true,
    shownIn: 'status pesanan Anda',
  });
}
