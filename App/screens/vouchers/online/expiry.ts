import { momentOf } from '@/basics/backEndTime';
import { formatDate } from '@/basics/format';

export const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** In the last hour, the minutes left are rounded up to one of these. */
const steps = [1, 2, 3, 4, 5, 10, 20, 30];

function lastHour(timeLeft: number): string {
  const step = steps.find((minutes) => timeLeft <= minutes * MINUTE);
  return step ? `${step} menit` : '1 jam';
}

interface Expiry {
  label: 'Berakhir Dalam' | 'Berlaku Hingga';
  text: string;
  isUrgent: boolean;
}

/** How long a voucher is still valid: its last day, or in the last three days the time left. */
export function voucherExpiry(date: string | null | undefined, now: number): Expiry | null {
  const timeLeft = momentOf(date) - now;
  if (Number.isNaN(timeLeft)) return null;
  if (timeLeft > 3 * DAY)
    return { label: 'Berlaku Hingga', text: formatDate(date, 'DD MMMM YYYY'), isUrgent: false };
  const text =
    timeLeft < HOUR
      ? lastHour(timeLeft)
      : timeLeft <= DAY
        ? `${Math.ceil(timeLeft / HOUR)} jam`
        : `${Math.ceil(timeLeft / DAY)} hari`;
  return { label: 'Berakhir Dalam', text, isUrgent: true };
}
