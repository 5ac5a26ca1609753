import { useEffect, useEffectEvent, useState } from 'react';
import { failedForNow, succeeded } from '@/http/outcome';
import { createRefetcher } from '@/http/refetcher';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { requests } from '@/shop/requests';
import type { TimedVoucher } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

interface TimedOffer {
  sku: string;
  voucher: TimedVoucher | null;
  /** The server's time when it answered. */
  at: number;
}

/** Today's offer for a variant. */
export function useTimedVoucher(variant: Partial<ProductVariant> | null): TimedOffer | null {
  const sku = variant?.sku;
  const [answer, setAnswer] = useState<TimedOffer | null>(null);
  const [refetcher] = useState(() => createRefetcher<TimedVoucher | null>());
  const start = useEffectEvent((wantedSku: string) =>
    refetcher.ask({
      ask: () => send(requests.getTimedVoucher, wantedSku),
      show(response) {
        const voucher = (succeeded(response) && response.data?.data) || null;
        setAnswer((knownOffer) =>
          knownOffer?.sku === wantedSku && failedForNow(response)
            ? knownOffer
            : { sku: wantedSku, voucher, at: serverTime(response.headers) },
        );
      },
      isThere: (response) => !failedForNow(response),
    }),
  );
  useEffect(() => {
    if (sku) start(sku);
    return refetcher.forget;
  }, [sku, refetcher]);
  useAutoRefetch(refetcher);

  return answer?.sku === sku ? answer : null;
}
