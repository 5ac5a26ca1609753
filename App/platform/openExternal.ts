import { openAddress } from './openAddress';

/** Web pages, mail, calls and messages, places on a map, store listings and the app's own links. */
const OPENED =
  /^(https?:\/\/|mailto:|tel:|sms:|whatsapp:|geo:|maps:|market:|itms-apps:|domvela:\/\/app)/i;

/** Opens an address outside the app. Addresses of any other kind and failures are ignored. */
export async function openExternal(url: string | null | undefined): Promise<void> {
  const address = url?.trim() ?? '';
  if (OPENED.test(address)) await openAddress(address).catch(() => {});
}
