import type { StampExchangeProduct } from '@/types/membership';

/** How much the stamps take off the price, such as "25%". */
export const percentOff = ({ price, discount }: StampExchangeProduct): string =>
  `${price > 0 ? Math.floor((100 * discount) / price) : 0}%`;
