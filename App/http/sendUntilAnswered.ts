import type { ApiResponse } from '@/types/api';
import { nextTry } from './nextTry';
import { failedForNow } from './outcome';

/**
 * For what no shopper waits for, such as a sign-out: sends it until it is answered or no longer
 * `isDue`, without a time limit. `retryIdempotent` is for changes whose end a shopper has to hear.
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
