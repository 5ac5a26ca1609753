import type { ApiResponse } from '@/types/api';
import { isNone, read } from '@/types/readers';
import type { RequestDefinition } from './define';
import { failedBy, succeeded, withoutGateway } from './outcome';

/** What a service behind the back end has to complain of, handed on as if it were the answer. */
const isComplaint = (given: unknown) =>
  typeof given === 'object' &&
  given !== null &&
  'error' in given &&
  typeof given.error === 'string' &&
  given.error !== '';

/**
 * What was answered, as the request's schema gives it. An answer without what was asked for is a
 * failure, whose problem says whether there is none or nobody can tell. A change has been made,
 * though: an answer to it that can't be read counts as none, and none is no refusal.
 */
export function readAnswer<Answer>(
  {
    answer,
    changes,
    service,
  }: Pick<RequestDefinition<never, Answer>, 'answer' | 'changes' | 'service'>,
  response: ApiResponse,
): ApiResponse<Answer> {
  if (!succeeded(response)) return failedBy(withoutGateway(response));
  // Whoever tells positions is another company, and may answer without the envelope.
  const given = response.data?.data ?? (service === 'location' ? response.data : undefined);
  const schema = answer();
  const forms = isNone(given) || changes ? [given, null, []] : [given];
  const data = isComplaint(given)
    ? undefined
    : forms.map((form) => read(schema, form)).find((found) => found !== undefined);
  if (data !== undefined) return { ...response, data: { ...response.data, data } };
  return {
    ...response,
    ok: false,
    problem: isNone(given) && !changes ? 'NOT_FOUND' : 'UNREADABLE',
    data: null,
  };
}
