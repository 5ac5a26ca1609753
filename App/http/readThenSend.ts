import type { ApiResponse } from '@/types/api';
import { unsentBy } from './lostAnswers';
import { refusalWith, succeeded } from './outcome';
import { refetchTags } from './tags';

interface CheckedChange<Data, Sent> {
  /** Reads what the shopper has based the decision on, such as the order, or what `send` needs. */
  read: () => Promise<ApiResponse<Data>>;
  /**
   * Why the shopper has to decide again, as a text for them; empty if the data is what they saw.
   */
  objection?: (currentData: Data) => string | false | undefined;
  send: (currentData: Data) => Promise<Sent>;
}

/**
 * For a change that needs the back end's current data, or that costs money: the order may have been
 * paid meanwhile. If there is an `objection`, nothing is sent, and the screens refetch the data.
 */
export async function readThenSend<Data, Sent extends ApiResponse>({
  read,
  objection,
  send,
}: CheckedChange<Data, Sent>): Promise<Sent | ApiResponse<never>> {
  const response = await read();
  if (!succeeded(response)) return unsentBy(response);
  const currentData = response.data?.data as Data;
  const reason = objection?.(currentData);
  if (!reason) return send(currentData);
  refetchTags(response.providesTags ?? []);
  return refusalWith(reason);
}
