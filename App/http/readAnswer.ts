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

/** How an answer may say that there is none. */
const NONE = [null, []];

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
    shows,
    token,
  }: Pick<RequestDefinition<never, Answer>, 'answer' | 'changes' | 'service' | 'shows' | 'token'>,
  response: ApiResponse,
): ApiResponse<Answer> {
  const readFirst = (forms: unknown[]) => {
    const schema = answer();
    return forms.map((form) => read(schema, form)).find((found) => found !== undefined);
  };
  if (!succeeded(response)) {
    // Of what customers gather, such as addresses, a new customer has none to be found.
    const none = response.status === 404 && token && shows ? readFirst(NONE) : undefined;
    return none === undefined
      ? failedBy(withoutGateway(response))
      : { ...response, ok: true, problem: null, data: { data: none } };
  }
  // Whoever tells positions is another company, and may answer without the envelope.
  const given = response.data?.data ?? (service === 'location' ? response.data : undefined);
  const forms = isNone(given) || changes ? [given, ...NONE] : [given];
  const data = isComplaint(given) ? undefined : readFirst(forms);
  if (data !== undefined) return { ...response, data: { ...response.data, data } };
  return {
    ...response,
    ok: false,
    problem: isNone(given) && !changes ? 'NOT_FOUND' : 'UNREADABLE',
    data: null,
  };
}
