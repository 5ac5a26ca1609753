import { secondsUntil } from '@/basics/clock';
import { useServerClock } from '@/kit/clock/useServerClock';
import type { ProductEvent } from '@/types/product';
import ClockDigits from './ClockDigits';
import { countdownTarget } from './countdown';

interface Props {
  event: ProductEvent;
  /** The server's time when it sent the event. */
  headerDate: number;
  /** Smaller digits. */
  fromPdp?: boolean;
  timerStyles?: { timerColor?: string; timerTextColor?: string };
}

/**
 * Offered to code added by a build: counts down to the start or the end of a flash sale, by the
 * server's clock.
 */
export default function CountDownFlashSale({ event, headerDate, fromPdp, timerStyles }: Props) {
  const now = useServerClock(headerDate);
  return (
    <ClockDigits
      seconds={secondsUntil(countdownTarget(event, headerDate), now)}
      size={fromPdp ? 16 : 18}
      background={timerStyles?.timerColor}
      color={timerStyles?.timerTextColor}
    />
  );
}
