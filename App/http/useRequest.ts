import { useMemo, useState } from 'react';
import { isSame } from '@/basics/isSame';
import type { ApiResponse } from '@/types/api';
import type { RequestDefinition } from './define';
import { failedForNow, failureOf, isRefused, succeeded } from './outcome';
import { createReading } from './reading';
import { send } from './send';
import { serverTime } from './serverTime';
import { useReading } from './useReading';

export interface Asked<Answer> {
  /** The payload of the last success of this question; a failure leaves it. */
  data: Answer | null;
  /** The server's clock when it gave the data. */
  answeredAt: number;
  /** Why the newest request failed, in words for the shopper; else empty. */
  error: string;
  /** The newest request was refused, or there is no such thing: asking again is of no use. */
  isRefused: boolean;
  fetching: boolean;
}

const notAsked = { data: null, answeredAt: 0, error: '', isRefused: false, fetching: false };

/** Sends the requests of one `useRequest` and shows what came of them. */
function createAsked<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  hold: (change: (before: Asked<Answer>) => Asked<Answer>) => void,
) {
  const { ask, follow } = createReading<Answer>({ shows: definition.shows });
  let question: Values | undefined;
  const show = (response: ApiResponse<Answer>, isAwaited: boolean) =>
    hold((before) => ({
      data: succeeded(response) ? (response.data?.data ?? null) : before.data,
      answeredAt: succeeded(response) ? serverTime(response.headers) : before.answeredAt,
      // The shopper hears only of what the screen has asked for.
      error: isAwaited || !failedForNow(response) ? (failureOf(response) ?? '') : before.error,
      isRefused: isRefused(response),
      fetching: false,
    }));
  return {
    follow,
    ask(...values: Values): Promise<ApiResponse<Answer>> {
      // What is known of one thing says nothing of another.
      const isKnown = isSame(values, question);
      question = values;
      hold((before) => ({ ...(isKnown ? before : notAsked), fetching: true }));
      return ask({ ask: () => send(definition, ...values), show });
    },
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
  const [asked, hold] = useState<Asked<Answer>>(notAsked);
  const request = useMemo(() => createAsked(definition, hold), [definition]);
  useReading(request);
  return { ...asked, ask: request.ask };
}
