import { useState } from 'react';
import { entryOf } from '@/basics/entryOf';
import type { RequestDefinition } from '@/http/define';
import { succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';

/** What a purchase leads to. */
export interface Extras {
  hasReceipt?: boolean;
  hasJobs?: boolean;
}

/**
 * The customer's purchases in stores, page by page. What else there is of a purchase is asked for
 * when its row comes, and known as soon as the back end tells.
 */
export function usePurchases() {
  const [extras, setExtras] = useState<Record<string, Extras>>({});

  async function lookUp<Found>(
    request: RequestDefinition<[receiptNo: string], Found | null>,
    receiptNo: string,
    extra: Extras,
  ) {
    const response = await send(request, receiptNo);
    if (!succeeded(response) || (response.data?.data ?? null) === null) return;
    setExtras((all) => ({ ...all, [receiptNo]: { ...entryOf(all, receiptNo), ...extra } }));
  }

  const pages = usePages({
    ask: async (page) => {
      const response = await send(requests.getStorePurchases, page + 1);
      for (const { receive_no } of response.data?.data?.rows ?? []) {
        lookUp(requests.getDeliveries, receive_no, { hasJobs: true });
        lookUp(requests.getInstallations, receive_no, { hasJobs: true });
        lookUp(requests.getDigitalReceipt, receive_no, { hasReceipt: true });
      }
      return response;
    },
    entriesOf: (answer) => answer?.rows,
    isLast: (answer, count) => count >= Number(answer?.count),
    keyOf: ({ receive_no }) => receive_no,
  });
  return { pages, extras };
}
