import { monotonicNow } from '@/basics/clock';

function timeIn(headers: Record<string, string>): number {
  const exactTime = Number.parseInt(headers['x-actual-date'] ?? '', 10);
  return Number.isNaN(exactTime) ? Date.parse(headers.date ?? '') : exactTime;
}

/** The server's time of an answer in milliseconds; the phone's if the headers don't tell it. */
export const serverTime = (headers: Record<string, string>): number =>
  timeIn(headers) || Date.now();

let clockOffset = 0;

/** Sets the app's idea of the server's clock by an answer that has just arrived. */
export function followServer(headers: Record<string, string>) {
  const time = timeIn(headers);
  if (time) clockOffset = time - monotonicNow();
}

/** The server's current time; the phone's until the first answer. */
export const serverNow = (): number => monotonicNow() + clockOffset;
