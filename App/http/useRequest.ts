import { useMemo, useState } from 'react';
import type { ApiResponse } from '@/types/api';
import type { RequestDefinition } from './define';
import { createLastAnswer } from './lastAnswer';
import { failedForNow, failureOf, isRefused, succeeded } from './outcome';
import { send } from './send';
import { serverTime } from './serverTime';
import { useRenewal } from './useRenewal';

export interface Asked<Answer> {
  /** The payload of the last success; a failure leaves it. */
  data: Answer | null;
  /** The server's clock when it gave the data. */
  answeredAt: number;
  /** Why the newest request failed, in words for the shopper; else empty. */
  error: string;
  /** The newest request was refused, or there is no such thing: asking again is of no use. */
  isRefused: boolean;
  fetching: boolean;
}

const notAsked = {
  data: null,
  answeredAt: 0,
  error: '',
  isRefused: false,
  fetching: false,
  misses: 0,
};

/** `misses` counts how often what has changed could not be loaded. */
type Held<Answer> = Asked<Answer> & { misses: number };

/** Sends the requests of one `useRequest` and shows what came of them. */
function createAsked<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  hold: (change: (before: Held<Answer>) => Held<Answer>) => void,
) {
  let turn = 0;
  let last: Values | null = null;
  const answer = createLastAnswer(definition.shows);

  async function load(values: Values, isAgain = false) {
    turn += 1;
    const own = turn;
    const response = await answer.to(send(definition, ...values));
    const isMissed = isAgain && failedForNow(response);
    if (own === turn)
      hold((before) => ({
        data: succeeded(response) ? (response.data?.data ?? null) : before.data,
        answeredAt: succeeded(response) ? serverTime(response.headers) : before.answeredAt,
        // The shopper hears only of what the screen has asked for.
        error: isMissed && !before.fetching ? before.error : (failureOf(response) ?? ''),
        isRefused: isRefused(response),
        fetching: false,
        misses: isMissed ? before.misses + 1 : 0,
      }));
    return response;
  }

  return {
    ask(...values: Values): Promise<ApiResponse<Answer>> {
      last = values;
      hold((before) => ({ ...before, fetching: true }));
      return load(values);
    },
    /** What is shown stays until the new answer is there. */
    loadAgain: () => last && load(last, true),
    isShowing: answer.isShowing,
    isOutdated: answer.isOutdated,
  };
}

/**
 * Asks the back end for data that only one screen needs. Of several requests under way the newest
 * decides what shows; `ask` gives each caller its own answer and never throws. What was asked for is
 * loaded again when it has changed.
 */
export function useRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
) {
  const [{ misses, ...asked }, hold] = useState<Held<Answer>>(notAsked);
  const request = useMemo(() => createAsked(definition, hold), [definition]);
  useRenewal(request, misses);
  return { ...asked, ask: request.ask };
}
