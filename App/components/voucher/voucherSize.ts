import { dimensions, space } from '@/theme';

const width = dimensions.width - 2 * space.lg;

/** A voucher's in a list. The pictures are drawn for texts over their right half. */
export const voucherSize = { width, height: (width * 7) / 24 };
