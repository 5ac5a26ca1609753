import { useEffect, useState } from 'react';
import { succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { serverTime } from '@/library/http/serverTime';
import { appState } from '@/platform/appState';
import type { TimedVoucher } from '@/types/availability';

export interface TimedOffer {
  sku: string;
  voucher: TimedVoucher | null;
  /** The server's time when it answered. */
  at: number;
}

/** Today's offer for a variant; asked for anew when the shopper returns to the app. */
export function useTimedVoucher(sku?: string): TimedOffer | null {
  const [answer, setAnswer] = useState<TimedOffer | null>(null);

  useEffect(() => {
    if (!sku) return;
    let newest = 0;
    const ask = async () => {
      newest += 1;
      const turn = newest;
      const response = await send(requests.getTimedVoucher, sku);
      if (turn !== newest) return;
      const voucher = (succeeded(response) && response.data?.data) || null;
      setAnswer({ sku, voucher, at: serverTime(response.headers) });
    };
    ask();
    const stop = appState.onChange((isActive) => {
      if (isActive) ask();
    });
    return () => {
      newest = -1;
      stop();
    };
  }, [sku]);

  return answer?.sku === sku ? answer : null;
}
