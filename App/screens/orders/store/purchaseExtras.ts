import { entryOf } from '@/basics/entryOf';
import type { RequestDefinition } from '@/http/define';
import { failedForNow, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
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

export const extrasOf = (all: ExtrasByReceipt, receiptNo: string): Extras => ({
  hasJobs: isDelivered(receiptNo),
  ...entryOf(all, receiptNo),
});

/**
 * Returns a function that looks up the extras of purchases: once for each purchase, and again after
 * the list was reloaded, but never for extras that were found already.
 */
export function createLookUp(show: (all: ExtrasByReceipt) => void) {
  let all: ExtrasByReceipt = {};
  const asked = new WeakSet<OfflineOrder>();

  async function ask<Found>(
    request: RequestDefinition<[receiptNo: string], Found | null>,
    purchase: OfflineOrder,
    extra: Extras,
  ) {
    const { receive_no } = purchase;
    const response = await send(request, receive_no);
    if (failedForNow(response)) asked.delete(purchase);
    if (!succeeded(response) || (response.data?.data ?? null) === null) return;
    all = { ...all, [receive_no]: { ...entryOf(all, receive_no), ...extra } };
    show(all);
  }

  return (purchases: OfflineOrder[]) => {
    for (const purchase of purchases) {
      if (asked.has(purchase)) continue;
      asked.add(purchase);
      const { hasJobs, hasReceipt } = extrasOf(all, purchase.receive_no);
      if (!hasReceipt) ask(requests.getDigitalReceipt, purchase, { hasReceipt: true });
      if (hasJobs) continue;
      ask(requests.getDeliveries, purchase, { hasJobs: true });
      ask(requests.getInstallations, purchase, { hasJobs: true });
    }
  };
}
