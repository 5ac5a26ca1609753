import type { ApiResponse } from '@/types/api';
import { nextTry } from './nextTry';
import { failedForNow } from './outcome';

/** Sends what the back end has to hear, however long that takes, as long as it `isDue`. */
export async function untilHeard<Answer>(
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
