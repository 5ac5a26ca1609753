const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** A moment in Western Indonesian Time, as the back end writes it: "2026-01-05 10:00:00". */
export const timeText = (moment: Date): string =>
  new Date(moment.getTime() + 7 * HOUR).toISOString().slice(0, 19).replace('T', ' ');

/** The same day in words: "5 Januari 2026". */
export const dayInWords = (moment: Date): string =>
  moment.toLocaleDateString('id-ID', { dateStyle: 'long', timeZone: 'Asia/Jakarta' });

export const dateText = (moment: Date): string => timeText(moment).slice(0, 10);

/** So many days after a moment; before it when negative. */
export const daysAfter = (moment: Date, days: number): Date =>
  new Date(moment.getTime() + days * DAY);
