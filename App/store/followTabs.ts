import { entryOf } from '@/basics/entryOf';
import { otherTabs } from '@/platform/otherTabs';
import { initial, keptRows, type Records } from './keptRows';

/** The tabs of a browser have one cart, so all of them shop in the same store or in none. */
const SHARED = ['storeNewRetail'];

/** Takes over what another tab has kept of a shared record. */
export function followTabs(restore: (records: Records) => void) {
  for (const { name, key, read, parse } of keptRows.filter((row) => SHARED.includes(row.name)))
    otherTabs.onKept(key, async () => {
      const kept = await read();
      if (kept !== undefined)
        restore({ [name]: { ...entryOf(initial, name), ...parse(kept ?? {}) } });
    });
}
