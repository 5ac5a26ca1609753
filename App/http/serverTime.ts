import { monotonicNow } from '@/basics/clock';

function timeIn(headers: Record<string, string>): number {
  const exact = Number.parseInt(headers['x-actual-date'] ?? '', 10);
  return Number.isNaN(exact) ? Date.parse(headers.date ?? '') : exact;
}

/** The server's clock when it answered, in milliseconds; the phone's when the answer has none. */
export const serverTime = (headers: Record<string, string>): number =>
  timeIn(headers) || Date.now();

let ahead = 0;

/** Learns the server's clock from an answer that has just come. */
export function followServer(headers: Record<string, string>) {
  const time = timeIn(headers);
  if (time) ahead = time - monotonicNow();
}

/** The server's clock now; the phone's until an answer has told it. */
export const serverNow = (): number => monotonicNow() + ahead;
