import type { ApiResponse } from '@/types/api';
import { isNone, read } from '@/types/readers';
import type { RequestDefinition } from './define';
import { failedBy, succeeded, withoutGateway } from './outcome';

/** An error of a service behind the back end, handed on as if it were the answer. */
const isComplaint = (payload: unknown) =>
  typeof payload === 'object' &&
  payload !== null &&
  'error' in payload &&
  typeof payload.error === 'string' &&
  payload.error !== '';

/** How an answer may say that there is none. */
const NONE = [null, []];

/**
 * Reads an answer by the request's schema. Where that fails, the problem is `NOT_FOUND` if the back
 * end says that there is none, else `UNREADABLE`. After a successful change, an unreadable answer
 * counts as an empty one, and the problem is never `NOT_FOUND`, which is a refusal.
 */
export function readAnswer<Answer>(
  {
    answer,
    invalidatesTags,
    service,
    providesTags,
    token,
  }: Pick<
    RequestDefinition<never, Answer>,
    'answer' | 'invalidatesTags' | 'service' | 'providesTags' | 'token'
  >,
  response: ApiResponse,
): ApiResponse<Answer> {
  const readFirst = (forms: unknown[]) => {
    const schema = answer();
    return forms.map((form) => read(schema, form)).find((found) => found !== undefined);
  };
  if (!succeeded(response)) {
    // A 404 for what customers collect, such as addresses, means that this one has none yet.
    const emptyAnswer =
      response.status === 404 && token && providesTags ? readFirst(NONE) : undefined;
    return emptyAnswer === undefined
      ? failedBy(withoutGateway(response))
      : { ...response, ok: true, problem: null, data: { data: emptyAnswer } };
  }
  // The location service is another company's, and may answer without the envelope.
  const payload = response.data?.data ?? (service === 'location' ? response.data : undefined);
  const forms = isNone(payload) || invalidatesTags ? [payload, ...NONE] : [payload];
  const data = isComplaint(payload) ? undefined : readFirst(forms);
  if (data !== undefined) return { ...response, data: { ...response.data, data } };
  return {
    ...response,
    ok: false,
    problem: isNone(payload) && !invalidatesTags ? 'NOT_FOUND' : 'UNREADABLE',
    data: null,
  };
}
