import { copyText } from './clipboard';
import type { SharedLink, ShareOutcome } from './deviceServices';

/** The browser's own sheet. Where the page can't open one, the link is copied instead. */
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
