import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** How far Western Indonesian Time, the back end's time zone, is ahead of UTC. */
const AHEAD_MS = 7 * 3_600_000;

const DATE = /^\d{4}/;
/**
 * "Z", or the hours ahead: "+07:00", "+0700" or "+07", some after a blank. Of a fraction, only the
 * milliseconds count: not every phone reads more digits.
 */
const ZONED = /^(.+:\d\d(?:\.\d{1,3})?)\d* ?(?:Z|([+-]\d\d):?(\d\d)?)$/;

/** Parses a time of the back end; one without a zone is in Western Indonesian Time. */
export function momentOf(text?: string | null): number {
  if (!text || !DATE.test(text)) return Number.NaN;
  const [, time, hours = '+00', minutes = '00'] = ZONED.exec(text) ?? [];
  return time
    ? Date.parse(`${time.replace(' ', 'T')}${hours}:${minutes}`)
    : dayjs.utc(text).valueOf() - AHEAD_MS;
}

/** A moment in Western Indonesian Time, whatever the phone's time zone is. */
export const backEndTime = (moment: number): Dayjs => dayjs.utc(moment + AHEAD_MS);
