import type { ApiResponse } from '@/types/api';
import { isNone, read } from '@/types/readers';
import type { RequestDefinition } from './define';
import { failedBy, succeeded, withoutGateway } from './outcome';

/** Whether this is the error of another service, which the back end has passed on as its answer. */
const isForeignError = (payload: unknown) =>
  typeof payload === 'object' &&
  payload !== null &&
  'error' in payload &&
  typeof payload.error === 'string' &&
  payload.error !== '';

/** The values for "none": the first one that fits the schema is taken. */
const NONE = [null, []];

/**
 * Reads an answer by the request's schema. If that fails, the problem is `NOT_FOUND` for an empty
 * answer, else `UNREADABLE`. The answer to a successful change may be unreadable or empty: it
 * counts as "none" if the schema allows that, and is never `NOT_FOUND`, which would be a refusal.
 */
export function readAnswer<Answer>(
  {
    answer,
    invalidatesTags,
    mayBeMissing,
    service,
    providesTags,
    token,
  }: Pick<
    RequestDefinition<never, Answer>,
    'answer' | 'invalidatesTags' | 'mayBeMissing' | 'service' | 'providesTags' | 'token'
  >,
  response: ApiResponse,
): ApiResponse<Answer> {
  const readFirst = (candidates: unknown[]) => {
    const schema = answer();
    return candidates
      .map((candidate) => read(schema, candidate))
      .find((found) => found !== undefined);
  };
  if (!succeeded(response)) {
    // A 404 for data of a customer, such as addresses, means that this customer has none yet.
    const isNoneYet = response.status === 404 && (mayBeMissing || (token && providesTags));
    const emptyAnswer = isNoneYet ? readFirst(NONE) : undefined;
    return emptyAnswer === undefined
      ? failedBy(withoutGateway(response))
      : { ...response, ok: true, problem: null, data: { data: emptyAnswer } };
  }
  // The location service is another company's, and may answer without the envelope.
  const payload = response.data?.data ?? (service === 'location' ? response.data : undefined);
  const candidates = isNone(payload) || invalidatesTags ? [payload, ...NONE] : [payload];
  const data = isForeignError(payload) ? undefined : readFirst(candidates);
  if (data !== undefined) return { ...response, data: { ...response.data, data } };
  return {
    ...response,
    ok: false,
    problem: isNone(payload) && !invalidatesTags ? 'NOT_FOUND' : 'UNREADABLE',
    data: null,
  };
}
