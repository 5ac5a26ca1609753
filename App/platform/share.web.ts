import { copyText } from './clipboard';
import type { SharedLink, ShareOutcome } from './deviceServices';

/** Where the browser has no sheet of its own, the link lands on the clipboard. */
export async function share({ title, link }: SharedLink): Promise<ShareOutcome> {
  const { navigator } = globalThis;
  if (!navigator.share) return (await copyText(link)) ? 'copied' : 'failed';
  await navigator.share({ title, url: link }).catch(() => {});
  return 'offered';
}
