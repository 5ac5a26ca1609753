import { colors } from '@/theme/colors';
import type { VoucherInformation } from '@/types/product';

/**
 * How much of a voucher's quota is used, in whole percent. At least `manipulate_value` uses are
 * counted.
 */
export function percentUsed(
  { limit_used, manipulate_value = 0 }: VoucherInformation,
  timesLeft?: number,
): number | null {
  const limit = Number(limit_used);
  if (!(limit > 0) || timesLeft === undefined) return null;
  const timesUsed = Math.max(limit - timesLeft, Number(manipulate_value) || 0);
  return Math.round((timesUsed * 100) / limit);
}

const EMPTY = '#f0f2f7';

export function quotaColour(percent: number): string {
  if (percent < 50) return '#049372';
  if (percent < 80) return '#F3E21D';
  return percent <= 100 ? colors.error : EMPTY;
}

/** "2021-05-01 10:00:00" → "10:00" */
export const timeOfDay = (date = ''): string => date.split(' ')[1]?.slice(0, 5) ?? '';
