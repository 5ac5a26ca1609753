import dayjs from 'dayjs';

const DAY = 86_400_000;

/** Whether a date lies more than so many days back. One that is missing or unreadable never does. */
export const checkExpiry = (date: string | null | undefined, days: number): boolean =>
  dayjs(date ?? '').valueOf() + days * DAY < Date.now();
