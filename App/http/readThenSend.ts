import type { ApiResponse } from '@/types/api';
import { unsentBy } from './lostAnswers';
import { refused, succeeded } from './outcome';
import { invalidateTags } from './tags';

interface CheckedChange<Held, Sent> {
  /** Reads what the shopper's decision rests on, such as the order, or what `send` needs. */
  read: () => Promise<ApiResponse<Held>>;
  /** Why the shopper has to decide anew, in words for them; nothing if `now` is what they saw. */
  objection?: (now: Held) => string | false | undefined;
  send: (now: Held) => Promise<Sent>;
}

/**
 * For a change that needs what the back end holds now, or that costs money: the order may have been
 * paid meanwhile. If there is an `objection`, nothing is sent, and the screens refetch that data.
 */
export async function readThenSend<Held, Sent extends ApiResponse>({
  read,
  objection,
  send,
}: CheckedChange<Held, Sent>): Promise<Sent | ApiResponse<never>> {
  const held = await read();
  if (!succeeded(held)) return unsentBy(held);
  const now = held.data?.data as Held;
  const reason = objection?.(now);
  if (!reason) return send(now);
  invalidateTags(held.providesTags ?? []);
  return refused(reason);
}
