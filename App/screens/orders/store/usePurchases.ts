import { useEffect, useState } from 'react';
import type { VisibleRange } from '@/http/pagination';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import { requests } from '@/shop/requests';
import { createLookUp, type ExtrasByReceipt } from './purchaseExtras';

/** The rows that count as visible until the list reports them. */
const FIRST_VISIBLE: VisibleRange = { first: 0, last: 4 };

/** The customer's purchases in stores, page by page, with the extras of those near the screen. */
export function usePurchases() {
  const [extras, setExtras] = useState<ExtrasByReceipt>({});
  const [lookUp] = useState(() => createLookUp(setExtras));
  const [visibleRange, setVisibleRange] = useState(FIRST_VISIBLE);
  const { reportVisible, ...pages } = usePages({
    ask: (page) => send(requests.getStorePurchases, page + 1),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer, count) => count >= Number(answer?.count),
    keyOf: ({ receive_no }) => receive_no,
  });
  const { entries } = pages;
  // One screen ahead, so that the buttons are there when the shopper scrolls to them.
  const end = 2 * visibleRange.last - visibleRange.first + 2;
  useEffect(
    () => lookUp(entries.slice(visibleRange.first, end)),
    [lookUp, entries, visibleRange.first, end],
  );
  return {
    extras,
    pages: {
      ...pages,
      reportVisible(range: VisibleRange | null) {
        if (range) setVisibleRange(range);
        reportVisible(range);
      },
    },
  };
}
