import type { Store } from 'redux';
import { isUnexpired } from '@/basics/clock';
import { forgetToken } from '@/http/token';
import { keptValue } from '@/platform/keep';
import { number, record } from '@/types/readers';
import { dropKept } from './restore';

const lastFailure = keptValue('failures', () => record({ at: number, count: number }));
/** Failures within this time of each other count as "in a row". */
const IN_A_ROW_MS = 120_000;

/**
 * Counts an error that ended the app or its screens. Persisted data may cause it again at each
 * start: so the second error in a row deletes all that data but the sign-in, and the third one the
 * sign-in, too.
 */
export async function countFailure(store: Store): Promise<void> {
  const { at, count } = (await lastFailure.read()) ?? { at: 0, count: 0 };
  const inARow = isUnexpired(at + IN_A_ROW_MS, IN_A_ROW_MS) ? count + 1 : 1;
  await lastFailure.write({ at: Date.now(), count: inARow });
  if (inARow > 1) await dropKept(store, inARow > 2 ? [] : ['auth']);
  if (inARow > 2) await forgetToken();
}
