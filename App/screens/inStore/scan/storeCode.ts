import AppConfig from '@/config/AppConfig';
import { addressInLink, routeOfLink } from '@/navigation/links/linkRoutes';

const { newRetailDynamicLink, domvelaLinkHost, mondavioAppLinkHost, mondavioLinkHost } = AppConfig;

const APP_LINK = `https://${domvelaLinkHost}/newretail?id=`;
const PLATFORM_LINKS = [mondavioAppLinkHost, mondavioLinkHost].map((host) => `https://${host}/`);

const after = (text: string, prefix: string) =>
  text.startsWith(prefix) ? text.slice(prefix.length) : null;

/** The address that one of the company's links leads to, mostly of the shop. */
function carriedBy(text: string): string {
  const address = addressInLink(text);
  return address === text ? '' : address;
}

/** The store that a code in the shop, or a link to it, names; the furniture stores have H and J. */
export function storeCodeOf(text: string): string | null {
  const [, carried] = /\/newretail\?id=([^&]*)/.exec(carriedBy(text)) ?? [];
  const named = after(text, APP_LINK) ?? after(text, newRetailDynamicLink) ?? carried;
  const code = named?.trimStart();
  return code && /^[HJ]/.test(code) ? code : null;
}

/** The same from the codes in the shop alone; the back end decides what it stands for. */
export const postedCodeOf = (text: string): string | null =>
  after(text, newRetailDynamicLink) || null;

/** A link of the platform to anything but a store. */
export const isPlatformLink = (text: string): boolean =>
  PLATFORM_LINKS.some((prefix) => text.startsWith(prefix)) &&
  Boolean(carriedBy(text)) &&
  routeOfLink(text)?.route !== 'ScanPage';
