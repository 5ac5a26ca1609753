/** The server's clock when it answered, in milliseconds; the phone's when the answer has none. */
export function serverTime(headers: Record<string, string>): number {
  const exact = Number.parseInt(headers['x-actual-date'] ?? '', 10);
  const time = Number.isNaN(exact) ? Date.parse(headers.date ?? '') : exact;
  return Number.isNaN(time) ? Date.now() : time;
}
