import { useEffect, useEffectEvent, useRef } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import type { CartItem } from '@/types/cart';
import { reportCartView } from './viewReports';

/** Reports each visit to the cart once, as soon as the cart has lines. */
export function useViewReports(lines: CartItem[]) {
  const isInFront = useInFront();
  const isReported = useRef(false);
  const report = useEffectEvent(() => reportCartView(lines));
  const hasLines = lines.length > 0;
  useEffect(() => {
    if (isInFront && hasLines && !isReported.current) report();
    isReported.current = isInFront && (hasLines || isReported.current);
  }, [isInFront, hasLines]);
}
