import dayjs from 'dayjs';
import { serverNow } from '@/http/serverTime';

const DAY = 86_400_000;

/**
 * Whether a date is more than `days` days ago. False for a date that is missing or unreadable. The
 * back end's date is read as one of the phone's zone, unlike all others: `momentOf` would shift the end.
 */
export const checkExpiry = (date: string | null | undefined, days: number): boolean =>
  dayjs(date ?? '').valueOf() + days * DAY < serverNow();
