import type { ApiResponse } from '@/types/api';
import { unsentBy } from './lostAnswers';
import { refusalWith, succeeded } from './outcome';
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
  const response = await read();
  if (!succeeded(response)) return unsentBy(response);
  const now = response.data?.data as Held;
  const reason = objection?.(now);
  if (!reason) return send(now);
  invalidateTags(response.providesTags ?? []);
  return refusalWith(reason);
}
