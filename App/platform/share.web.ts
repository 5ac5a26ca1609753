import { copyText } from './clipboard';
import type { SharedLink, ShareOutcome } from './deviceServices';

/** Where the browser has no sheet of its own, or doesn't let the page open it, the link lands on the clipboard. */
export async function share({ title, link }: SharedLink): Promise<ShareOutcome> {
  try {
    await navigator.share({ title, url: link });
    return 'offered';
  } catch (error) {
    // The shopper has closed the sheet.
    if (error instanceof DOMException && error.name === 'AbortError') return 'offered';
    return (await copyText(link)) ? 'copied' : 'failed';
  }
}
