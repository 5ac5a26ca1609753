import { useEffect, useState } from 'react';
import { createNewest } from '@/basics/newest';
import { succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { appState } from '@/platform/appState';
import { requests } from '@/shop/requests';
import type { TimedVoucher } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

export interface TimedOffer {
  sku: string;
  voucher: TimedVoucher | null;
  /** The server's time when it answered; unknown while it is asked again. */
  at?: number;
}

/**
 * Today's offer for a variant. It is loaded again with the product, and when the shopper returns to
 * the app.
 */
export function useTimedVoucher(variant: Partial<ProductVariant> | null): TimedOffer | null {
  const [answer, setAnswer] = useState<TimedOffer | null>(null);

  useEffect(() => {
    const { sku } = variant ?? {};
    if (!sku) return;
    const newest = createNewest();
    const ask = async () => {
      const response = await newest.answer(send(requests.getTimedVoucher, sku));
      if (!response) return;
      const voucher = (succeeded(response) && response.data?.data) || null;
      setAnswer({ sku, voucher, at: serverTime(response.headers) });
    };
    ask();
    const stop = appState.onChange((isActive) => {
      if (!isActive) return;
      setAnswer((known) => known && { ...known, at: undefined });
      ask();
    });
    return () => {
      newest.forget();
      stop();
    };
  }, [variant]);

  const isCurrent = answer?.sku === variant?.sku;
  return isCurrent ? answer : null;
}
