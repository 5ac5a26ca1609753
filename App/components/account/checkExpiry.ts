import dayjs from 'dayjs';
import { momentOf } from '@/basics/backEndTime';
import { serverNow } from '@/http/serverTime';

const DAY = 86_400_000;

/**
 * Whether a date is more than `days` days ago; false if it is missing or unreadable. Unlike the
 * back end's other dates, it is parsed in the phone's time zone: outside of Western Indonesia,
 * `momentOf` would shift the end. So that parses only what phones can't: a short zone, "+07".
 */
export const checkExpiry = (date: string | null | undefined, days: number): boolean =>
  (dayjs(date ?? '').valueOf() || momentOf(date)) + days * DAY < serverNow();
