import type { ApiResponse } from '@/types/api';
import { unsentBy } from './doubt';
import { refused, succeeded } from './outcome';
import { haveChanged } from './subjects';

interface Look<Held, Sent> {
  /** Reads what the shopper goes by. */
  read: () => Promise<ApiResponse<Held>>;
  /** Why the shopper has to decide anew, now that the back end holds this; nothing if they saw it so. */
  objection?: (now: Held) => string | false | undefined;
  send: (now: Held) => Promise<Sent>;
}

/**
 * For what needs what the back end holds now, and for what costs money: it may have been paid meanwhile. What
 * isn't any more as the shopper saw it is loaded again, and nothing is sent.
 */
export async function lookFirst<Held, Sent extends ApiResponse>({
  read,
  objection,
  send,
}: Look<Held, Sent>): Promise<Sent | ApiResponse<never>> {
  const held = await read();
  if (!succeeded(held)) return unsentBy(held);
  const now = held.data?.data as Held;
  const reason = objection?.(now);
  if (!reason) return send(now);
  haveChanged(held.shows ?? []);
  return refused(reason);
}
