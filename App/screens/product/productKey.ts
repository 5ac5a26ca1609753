import type { ProductParams } from '@/navigation/params';

/** The key of the product that a route names; a link may have a query behind it. */
export const productKey = ({ itemData, path }: ProductParams = {}): string =>
  (itemData?.url_key || path || '').split(/\?|%3F/i)[0] ?? '';
