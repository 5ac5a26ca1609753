import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** How far Western Indonesian Time, the back end's own, is ahead of UTC. */
const AHEAD = 7 * 3_600_000;

const DATE = /^\d{4}/;
/** "Z", or the hours ahead: "+07:00", "+0700" or "+07", some after a blank. */
const ZONED = /^(.+:\d\d(?:\.\d+)?) ?(?:Z|([+-]\d\d):?(\d\d)?)$/;

/** A moment as the back end writes it; without a zone it is Western Indonesian Time. */
export function momentOf(text?: string | null): number {
  if (!text || !DATE.test(text)) return Number.NaN;
  const [, time, hours = '+00', minutes = '00'] = ZONED.exec(text) ?? [];
  return time
    ? Date.parse(`${time.replace(' ', 'T')}${hours}:${minutes}`)
    : dayjs.utc(text).valueOf() - AHEAD;
}

/** What the clocks of the back end show at a moment, wherever the phone is. */
export const backEndTime = (moment: number): Dayjs => dayjs.utc(moment + AHEAD);
