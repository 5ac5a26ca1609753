import { momentOf } from '@/basics/backEndTime';
import { secondsUntil } from '@/basics/clock';
import { useServerClock } from '@/kit/clock/useServerClock';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import type { ProductEvent } from '@/types/product';
import ClockDigits from './ClockDigits';
import { countdownTarget } from './countdown';
import PromoEnds from './PromoEnds';

interface Props {
  event: ProductEvent;
  /** The server's time when it sent the event. */
  headerDate: number;
  refetch: () => void;
}

/** Counts down to a sale's start, then to its end; hidden if the sale was over when it loaded. */
export default function FlashSaleClock({ event, headerDate, refetch }: Props) {
  useWhenDue([event.start_date, event.end_date], headerDate, refetch);
  const now = useServerClock(headerDate);
  if (!secondsUntil(countdownTarget(event, headerDate), headerDate)) return null;
  const isAhead = headerDate < momentOf(event.start_date);
  return (
    <PromoEnds title={isAhead ? 'Promo dimulai' : undefined}>
      <ClockDigits seconds={secondsUntil(countdownTarget(event, headerDate), now)} size={16} />
    </PromoEnds>
  );
}
