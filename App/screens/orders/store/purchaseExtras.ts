import { entryOf } from '@/basics/entryOf';
import type { RequestDefinition } from '@/http/define';
import { succeeded } from '@/http/outcome';
import { createSessionBoundSend } from '@/http/send';
import { sendUntilAnswered } from '@/http/sendUntilAnswered';
import { requests } from '@/shop/requests';
import type { OfflineOrder } from '@/types/receipt';

/** The pages that a purchase has: its receipt, and its deliveries and installations. */
export interface Extras {
  hasReceipt?: boolean;
  hasJobs?: boolean;
}

/** By the number of the receipt. */
export type ExtrasByReceipt = Record<string, Extras>;

/** A receipt number beginning with "U" means a delivery; for others, the back end is asked. */
const isDelivered = (receiptNo: string) => /^u/i.test(receiptNo);

export const extrasOf = (extrasByReceipt: ExtrasByReceipt, receiptNo: string): Extras => ({
  hasJobs: isDelivered(receiptNo),
  ...entryOf(extrasByReceipt, receiptNo),
});

/**
 * Returns a function that looks up the extras of purchases: once for each purchase, and again after
 * the list was reloaded, but never for extras that were found already.
 */
export function createLookUp(show: (all: ExtrasByReceipt) => void) {
  let extrasByReceipt: ExtrasByReceipt = {};
  const requestedPurchases = new WeakSet<OfflineOrder>();

  async function ask<Found>(
    request: RequestDefinition<[receiptNo: string], Found | null>,
    purchase: OfflineOrder,
    extra: Extras,
  ) {
    const { receive_no } = purchase;
    const send = createSessionBoundSend();
    const response = await sendUntilAnswered(() => send(request, receive_no));
    if (!succeeded(response) || (response.data?.data ?? null) === null) return;
    extrasByReceipt = {
      ...extrasByReceipt,
      [receive_no]: { ...entryOf(extrasByReceipt, receive_no), ...extra },
    };
    show(extrasByReceipt);
  }

  return (purchases: OfflineOrder[]) => {
    for (const purchase of purchases) {
      if (requestedPurchases.has(purchase)) continue;
      requestedPurchases.add(purchase);
      const { hasJobs, hasReceipt } = extrasOf(extrasByReceipt, purchase.receive_no);
      if (!hasReceipt) ask(requests.getDigitalReceipt, purchase, { hasReceipt: true });
      if (hasJobs) continue;
      ask(requests.getDeliveries, purchase, { hasJobs: true });
      ask(requests.getInstallations, purchase, { hasJobs: true });
    }
  };
}
