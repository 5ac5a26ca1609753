import { openExternal } from './openExternal';

/** What a web view and the frames of its page can show. */
const PAGE = /^(https?|about|data|blob):/i;

/** Whether an address leads out of a web view to another app, such as a wallet, which then opens. */
export function opensApp(address: string): boolean {
  if (PAGE.test(address)) return false;
  openExternal(address);
  return true;
}

/** The server has no page to show now. What else it refuses it explains on its page. */
export const isOutage = (status: number): boolean => status >= 500 || status === 429;
