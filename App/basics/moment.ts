import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** How far Western Indonesian Time, the back end's own, is ahead of UTC. */
const AHEAD = 7 * 3_600_000;

const DATE = /^\d{4}/;
const ZONE = /:\d\d(\.\d+)?(Z|[+-]\d\d:?\d\d)$/;

/** A moment as the back end writes it; without a zone it is Western Indonesian Time. */
export function momentOf(text?: string | null): number {
  if (!text || !DATE.test(text)) return Number.NaN;
  return ZONE.test(text) ? Date.parse(text.replace(' ', 'T')) : dayjs.utc(text).valueOf() - AHEAD;
}

/** What the clocks of the back end show at a moment, wherever the phone is. */
export const backEndTime = (moment: number): Dayjs => dayjs.utc(moment + AHEAD);
