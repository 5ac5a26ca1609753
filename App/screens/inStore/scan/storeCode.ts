import AppConfig from '@/config/AppConfig';
import { routeOfLink } from '@/navigation/links/linkRoutes';

const { newRetailDynamicLink, domvelaLinkHost, mondavioAppLinkHost, mondavioLinkHost } = AppConfig;

const APP_LINK = `https://${domvelaLinkHost}/newretail?id=`;
const PLATFORM_LINKS = [mondavioAppLinkHost, mondavioLinkHost].map((host) => `https://${host}/`);

/** The platform's links carry an address of the shop, as it is or in escapes. */
const CARRIED = /^[^?]+\?link=[^&]*\/newretail(?:\?id=|%3Fid%3D)([^&]*)/i;

const after = (text: string, prefix: string) =>
  text.startsWith(prefix) ? text.slice(prefix.length) : null;

const startsWithAny = (text: string, prefixes: string[]) =>
  prefixes.some((prefix) => text.startsWith(prefix));

const carriedCode = (text: string) =>
  startsWithAny(text, PLATFORM_LINKS) ? CARRIED.exec(text)?.[1] : null;

/** The store that a code in the shop, or a link to it, names; the furniture stores have H and J. */
export function storeCodeOf(text: string): string | null {
  const named = after(text, APP_LINK) ?? after(text, newRetailDynamicLink) ?? carriedCode(text);
  const code = named?.trimStart();
  return code && /^[HJ]/.test(code) ? code : null;
}

/** The same from the codes in the shop alone; the back end decides what it stands for. */
export const postedCodeOf = (text: string): string | null =>
  after(text, newRetailDynamicLink) || null;

/** A link of the company to anything but a store. */
export const isPlatformLink = (text: string): boolean =>
  startsWithAny(text, PLATFORM_LINKS) && routeOfLink(text)?.route !== 'ScanPage';
