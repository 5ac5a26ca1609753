import { decodeText } from '@/basics/urls';
import AppConfig from '@/config/AppConfig';
import { openAddress } from './openAddress';

/** Web pages, mail, calls and messages, places on a map, store listings and the app's own links. */
const OPENED =
  /^(https?:\/\/|mailto:|tel:|sms:|whatsapp:|geo:|maps:|market:|itms-apps:|domvela:\/\/app)/i;

/** Whether the address opens one of the wallet apps that payments may use. */
const isWallet = (address: string) =>
  AppConfig.walletSchemes.includes(address.split(':')[0]?.toLowerCase() ?? '');

/**
 * The addresses to try for a link. An `intent:` link, as pages for Android have them, names two:
 * one that opens an app, and a page for phones without that app.
 */
function addressesIn(address: string): string[] {
  const [, place, fields] = /^intent:(.*)#Intent;(.*)$/i.exec(address) ?? [];
  if (!fields) return [address];
  const fieldOf = (name: string) =>
    fields
      .split(';')
      .find((field) => field.startsWith(`${name}=`))
      ?.slice(name.length + 1) ?? '';
  return [`${fieldOf('scheme')}:${place}`, decodeText(fieldOf('S.browser_fallback_url')) ?? ''];
}

/**
 * Opens an address outside the app, if its kind is allowed above. Returns whether it was opened,
 * for callers that have a message for a missing app; never rejects.
 */
export async function openExternal(url: string | null | undefined): Promise<boolean> {
  for (const address of addressesIn(url?.trim() ?? '')) {
    if (!OPENED.test(address) && !isWallet(address)) continue;
    const isOpened = await openAddress(address).then(
      () => true,
      () => false,
    );
    if (isOpened) return true;
  }
  return false;
}
