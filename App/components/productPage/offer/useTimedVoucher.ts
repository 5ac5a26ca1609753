import { useEffect, useEffectEvent, useState } from 'react';
import { createNewest } from '@/basics/newest';
import { createLastAnswer } from '@/http/lastAnswer';
import { mayPass, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { useRenewal } from '@/http/useRenewal';
import { requests } from '@/shop/requests';
import type { TimedVoucher } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

export interface TimedOffer {
  sku: string;
  voucher: TimedVoucher | null;
  /** The server's time when it answered. */
  at: number;
}

/** Today's offer for a variant. It is loaded again with the product. */
export function useTimedVoucher(variant: Partial<ProductVariant> | null): TimedOffer | null {
  const [answer, setAnswer] = useState<TimedOffer | null>(null);
  const [newest] = useState(createNewest);
  const [last] = useState(() => createLastAnswer());

  const ask = async () => {
    const { sku } = variant ?? {};
    if (!sku) return;
    const response = await newest.answer(last.to(send(requests.getTimedVoucher, sku)));
    if (!response) return;
    const voucher = (succeeded(response) && response.data?.data) || null;
    setAnswer((known) =>
      known?.sku === sku && mayPass(response)
        ? known
        : { sku, voucher, at: serverTime(response.headers) },
    );
  };
  const start = useEffectEvent((_: typeof variant) => ask());
  useEffect(() => {
    start(variant);
    return newest.forget;
  }, [variant, newest]);
  useRenewal({ ...last, loadAgain: ask });

  const isCurrent = answer?.sku === variant?.sku;
  return isCurrent ? answer : null;
}
