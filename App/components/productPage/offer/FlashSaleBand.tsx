import { momentOf } from '@/basics/moment';
import type { ProductEvent } from '@/types/product';
import CountDownFlashSale from './CountDownFlashSale';
import { secondsOfSale } from './countdown';
import PromoEnds from './PromoEnds';
import { useServerClock } from './useServerClock';

interface Props {
  event: ProductEvent;
  /** The server's time when it sent the event. */
  headerDate: number;
}

/** When a flash sale begins, then when it ends; nothing once it is over. */
export default function FlashSaleBand({ event, headerDate }: Props) {
  const now = useServerClock(headerDate);
  if (!secondsOfSale(event, now)) return null;
  const isAhead = now < momentOf(event.start_date);
  return (
    <PromoEnds title={isAhead ? 'Promo dimulai' : undefined}>
      <CountDownFlashSale fromPdp event={event} headerDate={headerDate} />
    </PromoEnds>
  );
}
