import type { Store } from 'redux';
import { readRecord } from '@/basics/readRecord';
import { forgetToken } from '@/http/token';
import { storage } from '@/platform/storage';
import { dropKept } from './restore';

const KEY = 'failures';
/** Those that are no further apart have one cause. */
const IN_A_ROW_MS = 120_000;

/**
 * Counts an error that took the app away. What the app keeps may be its cause and would fail again at
 * each start, so the second one in a row leaves only the sign-in, and the third one not even that.
 */
export async function countFailure(store: Store): Promise<void> {
  const { at, count } = readRecord(await storage.getItem(KEY)) ?? {};
  const inARow = Date.now() - Number(at) < IN_A_ROW_MS ? Number(count) + 1 : 1;
  await storage.setItem(KEY, JSON.stringify({ at: Date.now(), count: inARow }));
  if (inARow > 2) await forgetToken();
  if (inARow > 1) await dropKept(store, inARow > 2 ? [] : ['auth']);
}
