import { openExternal } from './openExternal';

/** The kinds of address that a web view and the frames in its page can show. */
const PAGE = /^(https?|about|data|blob):/i;

/** Opens an address that no web view can show, such as a wallet's; returns false for any other. */
export function openUnlessWebPage(address: string): boolean {
  if (PAGE.test(address)) return false;
  openExternal(address);
  return true;
}

/** Whether the server can't answer now. Other errors come with a page that explains them. */
export const isOutage = (status: number): boolean => status >= 500 || status === 429;
