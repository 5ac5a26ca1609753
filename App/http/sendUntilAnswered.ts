import type { ApiResponse } from '@/types/api';
import { nextTry } from './nextTry';
import { failedForNow } from './outcome';

/**
 * For a request that no shopper waits for, such as a sign-out: sends it until it is answered or no
 * longer `isDue`, without a time limit. If a shopper waits for the result, take `retryIdempotent`.
 */
export async function sendUntilAnswered<Answer>(
  send: () => Promise<ApiResponse<Answer>>,
  isDue: () => boolean | Promise<boolean> = () => true,
): Promise<ApiResponse<Answer>> {
  let response = await send();
  for (let failures = 1; failedForNow(response); failures += 1) {
    await nextTry(failures);
    if (!(await isDue())) break;
    response = await send();
  }
  return response;
}
