import AppConfig from '@/config/AppConfig';
import { addressInLink, routeOfLink } from '@/navigation/links/linkRoutes';

const { newRetailDynamicLink, domvelaLinkHost, mondavioAppLinkHost, mondavioLinkHost } = AppConfig;

const APP_LINK = `https://${domvelaLinkHost}/newretail?id=`;
/** Links of Mondavio, the company's shopping platform. They carry an address in `?link=`. */
const PLATFORM_LINKS = [mondavioAppLinkHost, mondavioLinkHost].map((host) => `https://${host}/`);

const textAfter = (text: string, prefix: string) =>
  text.startsWith(prefix) ? text.slice(prefix.length) : null;

/** The address inside one of the company's links, or an empty text. */
function innerAddressOf(text: string): string {
  const address = addressInLink(text);
  return address === text ? '' : address;
}

/**
 * The code of a furniture store, in its QR code or in a link that opens the app. Other brands'
 * stores, whose codes don't begin with H or J, have no Scan & Shop.
 */
export function storeCodeOf(text: string): string | null {
  const [, innerCode] = /\/newretail\?id=([^&]*)/.exec(innerAddressOf(text)) ?? [];
  const namedCode = textAfter(text, APP_LINK) ?? textAfter(text, newRetailDynamicLink) ?? innerCode;
  const code = namedCode?.trimStart();
  return code && /^[HJ]/.test(code) ? code : null;
}

/** The code in the QR code of any brand's store. The back end decides whether it is valid. */
export const storeCodeInQr = (text: string): string | null =>
  textAfter(text, newRetailDynamicLink) || null;

/** Whether this is a link of Mondavio to a page, but not to a store. */
export const isPlatformLink = (text: string): boolean =>
  PLATFORM_LINKS.some((prefix) => text.startsWith(prefix)) &&
  Boolean(innerAddressOf(text)) &&
  routeOfLink(text)?.route !== 'ScanPage';
