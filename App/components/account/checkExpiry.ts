import dayjs from 'dayjs';
import { serverNow } from '@/http/serverTime';

const DAY = 86_400_000;

/**
 * Whether a date is more than `days` days ago; false if it is missing or unreadable. Unlike other
 * dates of the back end, it is read in the phone's zone: `momentOf` would shift the end.
 */
export const checkExpiry = (date: string | null | undefined, days: number): boolean =>
  dayjs(date ?? '').valueOf() + days * DAY < serverNow();
