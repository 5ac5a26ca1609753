import { useEffect, useEffectEvent, useState } from 'react';
import { createNewest } from '@/basics/newest';
import { createLastAnswer } from '@/http/lastAnswer';
import { failedForNow, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { useRenewal } from '@/http/useRenewal';
import { useIsBack, useKept } from '@/kit/page/pageMemory';
import { requests } from '@/shop/requests';
import type { TimedVoucher } from '@/types/availability';
import type { ProductVariant } from '@/types/product';

export interface TimedOffer {
  sku: string;
  voucher: TimedVoucher | null;
  /** The server's time when it answered. */
  at: number;
}

/** Today's offer for a variant. */
export function useTimedVoucher(variant: Partial<ProductVariant> | null): TimedOffer | null {
  const sku = variant?.sku;
  const [answer, setAnswer] = useKept<TimedOffer | null>('timed offer', () => null);
  const [newest] = useState(createNewest);
  const [last] = useKept('last timed offer', () => createLastAnswer());
  const [misses, setMisses] = useKept('misses of the timed offer', () => 0);

  const ask = async () => {
    if (!sku) return;
    const response = await newest.answer(last.to(send(requests.getTimedVoucher, sku)));
    if (!response) return;
    setMisses((before) => (failedForNow(response) ? before + 1 : 0));
    const voucher = (succeeded(response) && response.data?.data) || null;
    setAnswer((known) =>
      known?.sku === sku && failedForNow(response)
        ? known
        : { sku, voucher, at: serverTime(response.headers) },
    );
  };
  const isBack = useIsBack();
  const start = useEffectEvent((_: typeof sku) => {
    if (!isBack() || !answer) ask();
  });
  useEffect(() => {
    start(sku);
    return newest.forget;
  }, [sku, newest]);
  useRenewal({ ...last, loadAgain: ask }, misses);

  return answer?.sku === sku ? answer : null;
}
