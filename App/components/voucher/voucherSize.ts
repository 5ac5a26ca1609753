import { dimensions, space } from '@/theme';

const width = dimensions.width - 2 * space.lg;

/** The size of a voucher in a list. Its picture leaves the right half free for texts. */
export const voucherSize = { width, height: (width * 7) / 24 };
