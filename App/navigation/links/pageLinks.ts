import { linkSource } from '@/platform/linkSource';

/** The beginnings of the addresses of the app's own pages. */
export const prefixes = ['domvela://app', ...linkSource.prefixes];

/** Whether a link belongs to the navigation; the others are the shop's. */
export const hasAppPrefix = (link: string) => prefixes.some((prefix) => link.startsWith(prefix));
