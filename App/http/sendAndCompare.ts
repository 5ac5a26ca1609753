import type { ApiResponse } from '@/types/api';
import { succeeded } from './outcome';
import { madeIn, sendOnce, unsentBy } from './sendOnce';

interface Comparison<Shown, Answer> {
  /** Names the change, as for `sendOnce`. */
  change: unknown;
  send: () => Promise<ApiResponse<Answer>>;
  /** Reads what the change will alter. */
  read: () => Promise<ApiResponse<Shown>>;
  isMade: (now: Shown, before: Shown) => boolean;
}

/** `sendOnce` for a change that can be seen by reading the same data before it and after. */
export async function sendAndCompare<Shown, Answer>({
  change,
  send,
  read,
  isMade,
}: Comparison<Shown, Answer>): Promise<ApiResponse<Answer | null>> {
  const shown = await read();
  const before = shown.data?.data;
  // Without the old data nobody could tell later whether the change was made.
  if (!succeeded(shown) || before === undefined) return unsentBy(change, shown);
  return sendOnce<Answer | null>(change, send, async () =>
    madeIn(await read(), (now) => now !== undefined && isMade(now, before)),
  );
}
