import { useEffect, useState } from 'react';
import type { Places } from '@/http/pages';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { createLookUp, type ExtrasByReceipt } from './purchaseExtras';

/** Until the list tells what is on the screen. */
const FIRST_SIGHT: Places = { first: 0, last: 4 };

/** The customer's purchases in stores, page by page, with what else there is of those that are seen. */
export function usePurchases() {
  const [extras, setExtras] = useState<ExtrasByReceipt>({});
  const [lookUp] = useState(() => createLookUp(setExtras));
  const [sight, setSight] = useState(FIRST_SIGHT);
  const { see, ...pages } = usePages({
    ask: (page) => send(requests.getStorePurchases, page + 1),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer, count) => count >= Number(answer?.count),
    keyOf: ({ receive_no }) => receive_no,
  });
  const { entries } = pages;
  // One screen ahead, so that it is known when the shopper gets there.
  const end = 2 * sight.last - sight.first + 2;
  useEffect(() => lookUp(entries.slice(sight.first, end)), [lookUp, entries, sight.first, end]);
  return {
    extras,
    pages: {
      ...pages,
      see(places: Places | null) {
        if (places) setSight(places);
        see(places);
      },
    },
  };
}
