import type { ApiResponse } from '@/types/api';
import { failedBy, succeeded } from './outcome';
import { foundIn, sendOnce } from './sendOnce';

interface Comparison<Shown, Answer> {
  /** Names the change, as for `sendOnce`. */
  change: unknown;
  send: () => Promise<ApiResponse<Answer>>;
  /** Asks for what the change shows in. */
  read: () => Promise<ApiResponse<Shown>>;
  isMade: (now: Shown, before: Shown) => boolean;
}

/** `sendOnce` for a change that shows in what another request reads, before it and after. */
export async function sendAndCompare<Shown, Answer>({
  change,
  send,
  read,
  isMade,
}: Comparison<Shown, Answer>): Promise<ApiResponse<Answer | null>> {
  const shown = await read();
  const before = shown.data?.data;
  // Without it a lost answer could never be made up for.
  if (!succeeded(shown) || before === undefined) return failedBy(shown);
  return sendOnce<Answer | null>(change, send, async () =>
    foundIn(await read(), (now) => (now !== undefined && isMade(now, before) ? null : undefined)),
  );
}
