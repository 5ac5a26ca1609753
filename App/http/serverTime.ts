import { monotonicNow } from '@/basics/clock';

function timeIn(headers: Record<string, string>): number {
  const exactTime = Number.parseInt(headers['x-actual-date'] ?? '', 10);
  return Number.isNaN(exactTime) ? Date.parse(headers.date ?? '') : exactTime;
}

/** The server's clock when it answered, in milliseconds; the phone's when the answer has none. */
export const serverTime = (headers: Record<string, string>): number =>
  timeIn(headers) || Date.now();

let clockOffset = 0;

/** Learns the server's clock from an answer that has just come. */
export function followServer(headers: Record<string, string>) {
  const time = timeIn(headers);
  if (time) clockOffset = time - monotonicNow();
}

/** The server's clock now; the phone's until an answer has told it. */
export const serverNow = (): number => monotonicNow() + clockOffset;
