import { readRecord } from '@/basics/readRecord';

/** Parses a time such as "05-01-2026 22:30", in the phone's time zone. */
function momentOf(text: unknown): number {
  const [, day, month, year, hour, minute] =
    /^(\d\d)-(\d\d)-(\d{4}) (\d\d):(\d\d)$/.exec(String(text))?.map(Number) ?? [];
  return new Date(year ?? Number.NaN, (month ?? 0) - 1, day, hour, minute).getTime();
}

/** Whether the shop is closed at this moment. The last minute of the maintenance still counts. */
export function isShopClosed(flag: string, now: Date): boolean {
  const { timerOn, timerOff, maintenance } = readRecord(flag) ?? {};
  const minute = new Date(now).setSeconds(0, 0);
  // The switch is a text; a JSON true doesn't count.
  return maintenance === 'true' && momentOf(timerOn) <= minute && minute <= momentOf(timerOff);
}
