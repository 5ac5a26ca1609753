import { useEffect, useState } from 'react';
import type { Places } from '@/http/pages';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { createLookUp, type ExtrasByReceipt } from './purchaseExtras';

/** Until the list tells what is on the screen. */
const FIRST_SIGHT = { first: 0, last: 7 };

/** The customer's purchases in stores, page by page, with what else there is of those in sight. */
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
  useEffect(() => lookUp(entries.slice(sight.first, sight.last + 1)), [lookUp, entries, sight]);
  return {
    extras,
    pages: {
      ...pages,
      see(places: Places) {
        setSight(places);
        see(places);
      },
    },
  };
}
