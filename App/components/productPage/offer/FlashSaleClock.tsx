import { secondsUntil } from '@/basics/clock';
import { momentOf } from '@/basics/moment';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import type { ProductEvent } from '@/types/product';
import ClockDigits from './ClockDigits';
import { goalOf } from './countdown';
import PromoEnds from './PromoEnds';
import { useServerClock } from './useServerClock';

interface Props {
  event: ProductEvent;
  /** The server's time when it sent the event. */
  headerDate: number;
  renew: () => void;
}

/** When a flash sale begins, then when it ends; nothing for one that was over when it was sent. */
export default function FlashSaleClock({ event, headerDate, renew }: Props) {
  useWhenDue([event.start_date, event.end_date], headerDate, renew);
  const now = useServerClock(headerDate);
  if (!secondsUntil(goalOf(event, headerDate), headerDate)) return null;
  const isAhead = headerDate < momentOf(event.start_date);
  return (
    <PromoEnds title={isAhead ? 'Promo dimulai' : undefined}>
      <ClockDigits seconds={secondsUntil(goalOf(event, headerDate), now)} size={16} />
    </PromoEnds>
  );
}
