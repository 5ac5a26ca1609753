import type { ApiResponse } from '@/types/api';
import { failedForNow, failureText } from './outcome';

/**
 * For a change that no request can show, such as that of a password. Once its answer was lost, it may
 * have been made: `hint` then tells how to find out.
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
