import { keptValues } from '@/store/kept';

/** When the QR code was last renewed. The sign-out deletes this. */
const { qrRenewal } = keptValues;

/** The first 01:00 or 13:00 after a moment, by the clock of the phone. */
export function getUpperBound(time: Date): Date {
  const hour = time.getHours();
  const bound = new Date(time);
  if (hour >= 13) bound.setDate(bound.getDate() + 1);
  bound.setHours(hour >= 1 && hour < 13 ? 13 : 1, 0, 0, 0);
  return bound;
}

/** Also true if the persisted time is missing, invalid or in the future. */
function isQrDue(keptTime: string | null, now: Date): boolean {
  const time = new Date(keptTime ?? '');
  return !(time <= now) || now >= getUpperBound(time);
}

/**
 * Runs `renew` when the code is due, at most twice a day. A code without a persisted time isn't
 * renewed: the sign-in has just loaded it.
 */
export async function renewQrCodeIfDue(hasCode: boolean, renew: () => void, now = new Date()) {
  const keptTime = (await qrRenewal.read()) ?? null;
  if (!isQrDue(keptTime, now)) return;
  // An English date with its offset, whatever the language of the app.
  await qrRenewal.write(now.toString());
  if (keptTime !== null || !hasCode) renew();
}
