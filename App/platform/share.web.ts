import { copyText } from './clipboard';
import type { SharedLink } from './types';

/** Where the browser has no sheet of its own, the link lands on the clipboard. */
export async function share({ title, link }: SharedLink): Promise<void> {
  const { navigator } = globalThis;
  if (navigator.share) await navigator.share({ title, url: link }).catch(() => {});
  else await copyText(link);
}
