import type { ApiResponse } from '@/types/api';
import { failedForNow, failureText } from './outcome';

/**
 * For a change that the app can't read back, such as a new password. If the answer is lost, the
 * change may have been made: `hint` tells the shopper how to find out.
 */
export async function hintIfLost<Answer>(
  hint: string,
  send: () => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const response = await send();
  if (!failedForNow(response) || response.problem === 'NOT_BEGUN') return response;
  const failure = failureText(response, 'Koneksi terputus sebelum ada jawaban').replace(
    /\.?$/,
    '.',
  );
  return { ...response, data: { ...response.data, message: `${failure} ${hint}` } };
}
