import { succeeded } from '@/http/outcome';
import { readThenSend } from '@/http/readThenSend';
import { createSessionBoundSend, type Send } from '@/http/send';
import { sendOnce } from '@/http/sendOnce';
import { requests } from '@/shop/requests';
import type { OnlineOrder, OrderCancellation } from '@/types/order';
import { isExpiredOrCanceled, isUnpaid } from '../detail/shipment/facts';

/** Only `error: null` confirms a cancellation; after other successes, `isMade` checks the order. */
async function cancel(send: Send, cancellation: OrderCancellation) {
  const answer = await send(requests.cancelOrder, cancellation);
  const isClear = !succeeded(answer) || answer.data?.error === null;
  return isClear ? answer : { ...answer, ok: false };
}

interface Change {
  /** The order as the page shows it. */
  seen: OnlineOrder;
  reason: Omit<OrderCancellation, 'order_no'>;
  /** Called with the refetched order, in place of the cancellation, if it has been paid since. */
  onPaid: (paidOrder: OnlineOrder) => void;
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
        objection(current) {
          if (
            !isUnpaid(seen.status) ||
            isUnpaid(current.status) ||
            isExpiredOrCanceled(current.status)
          )
            return;
          onPaid(current);
          return 'Pesanan ini baru saja dibayar. Pilih alasan sekali lagi jika Anda tetap ingin membatalkannya.';
        },
        send: () => cancel(send, { order_no, ...reason }),
      }),
    read,
    isMade: (order) => order?.status === 'canceled',
    isGrave: true,
    shownIn: 'status pesanan Anda',
  });
}
