import { useMemo, useState } from 'react';
import type { ApiResponse } from '@/types/api';
import type { RequestDefinition } from './define';
import { failureOf, isRefused, succeeded } from './outcome';
import { send } from './send';

export interface Asked<Answer> {
  /** The payload of the last success; a failure leaves it. */
  data: Answer | null;
  /** Why the newest request failed, in words for the shopper; else empty. */
  error: string;
  /** The newest request was refused, or there is no such thing: asking again is of no use. */
  isRefused: boolean;
  fetching: boolean;
}

const notAsked = { data: null, error: '', isRefused: false, fetching: false };

/**
 * A screen's own line to the back end, for data that no other screen needs. Of several requests
 * under way the newest decides what shows; `ask` gives each caller its own answer and never throws.
 */
export function useRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
) {
  const [asked, show] = useState<Asked<Answer>>(notAsked);
  const newest = useMemo(() => ({ turn: 0 }), []);
  const ask = useMemo(
    () =>
      async (...values: Values): Promise<ApiResponse<Answer>> => {
        newest.turn += 1;
        const { turn } = newest;
        show((before) => ({ ...before, fetching: true }));
        const response = await send(definition, ...values);
        if (turn !== newest.turn) return response;
        show((before) => ({
          data: succeeded(response) ? (response.data?.data ?? null) : before.data,
          error: failureOf(response) ?? '',
          isRefused: isRefused(response),
          fetching: false,
        }));
        return response;
      },
    [definition, newest],
  );
  return { ...asked, ask };
}
