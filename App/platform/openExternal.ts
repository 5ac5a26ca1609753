import AppConfig from '@/config/AppConfig';
import { openAddress } from './openAddress';

/** Web pages, mail, calls and messages, places on a map, store listings and the app's own links. */
const OPENED =
  /^(https?:\/\/|mailto:|tel:|sms:|whatsapp:|geo:|maps:|market:|itms-apps:|domvela:\/\/app)/i;

/** The payment service leads to the apps of wallets, each under a scheme of its own. */
const isWallet = (address: string) =>
  AppConfig.walletSchemes.includes(address.split(':')[0]?.toLowerCase() ?? '');

/**
 * Opens an address outside the app. Addresses of any other kind and failures are ignored; the
 * answer tells whether it was opened, for callers with words for a missing app.
 */
export async function openExternal(url: string | null | undefined): Promise<boolean> {
  const address = url?.trim() ?? '';
  if (!OPENED.test(address) && !isWallet(address)) return false;
  return openAddress(address).then(
    () => true,
    () => false,
  );
}
