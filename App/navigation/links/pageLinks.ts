import { linkSource } from '@/platform/linkSource';

/** The beginnings of the addresses of the app's own pages. */
export const prefixes = ['domvela://app', ...linkSource.prefixes];

/**
 * Whether a link names one of the app's own pages; the others are the shop's. A link without a page,
 * such as that of a wallet after a payment, only brings the app to the front.
 */
export const isPageLink = (link: string) =>
  prefixes.some((prefix) => link.startsWith(prefix) && /^\/\w/.test(link.slice(prefix.length)));
