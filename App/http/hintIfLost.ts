import type { ApiResponse } from '@/types/api';
import { failedForNow, failureText, succeeded } from './outcome';
import { inQueue } from './queues';
import { customerVisit } from './visit';

/** Changes that may have been made unheard. */
const unsure = new Set<string>();

customerVisit.onEnd(() => unsure.clear());

/**
 * For a change that no request can show, such as that of a password. Once its answer was lost, it may
 * have been made: `hint` then tells how to find out, also when another try is refused.
 */
export async function hintIfLost<Answer>(
  name: string,
  hint: string,
  send: () => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const isSameVisit = customerVisit.begin();
  const response = await inQueue([name], send);
  if (!isSameVisit()) return response;
  if (succeeded(response)) unsure.delete(name);
  const isLost = failedForNow(response) && response.problem !== 'NOT_BEGUN';
  if (isLost) unsure.add(name);
  if (!unsure.has(name)) return response;
  const failure = failureText(
    response,
    isLost ? 'Koneksi terputus sebelum ada jawaban' : undefined,
  ).replace(/\.?$/, '.');
  return { ...response, data: { ...response.data, message: `${failure} ${hint}` } };
}
