import { useMemo, useState } from 'react';
import { isSame } from '@/basics/isSame';
import type { ApiResponse } from '@/types/api';
import type { RequestDefinition } from './define';
import { failedForNow, failureOf, isRefused, succeeded } from './outcome';
import { createRefetcher } from './refetcher';
import { send } from './send';
import { serverTime } from './serverTime';
import { useAutoRefetch } from './useAutoRefetch';

export interface RequestState<Answer> {
  /** The payload of the last success for these values; a failure leaves it. */
  data: Answer | null;
  /** The server's clock when it gave the data. */
  answeredAt: number;
  /** Why the newest request failed, in words for the shopper; else empty. */
  error: string;
  /** The newest request was refused, or there is no such thing: asking again is of no use. */
  isRefused: boolean;
  fetching: boolean;
}

const initialState = { data: null, answeredAt: 0, error: '', isRefused: false, fetching: false };

/** Sends the requests of one `useRequest` and shows what came of them. */
function createRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  setState: (change: (before: RequestState<Answer>) => RequestState<Answer>) => void,
) {
  const { ask, follow } = createRefetcher<Answer>(definition);
  let lastValues: Values | undefined;
  const show = (response: ApiResponse<Answer>, isAwaited: boolean) =>
    setState((before) => ({
      data: succeeded(response) ? (response.data?.data ?? null) : before.data,
      answeredAt: succeeded(response) ? serverTime(response.headers) : before.answeredAt,
      // A refetch in the background that fails for now is not told to the shopper.
      error: isAwaited || !failedForNow(response) ? (failureOf(response) ?? '') : before.error,
      isRefused: isRefused(response),
      fetching: false,
    }));
  return {
    follow,
    ask(...values: Values): Promise<ApiResponse<Answer>> {
      // The data for other values says nothing about these.
      const isSameAsLast = isSame(values, lastValues);
      lastValues = values;
      setState((before) => ({ ...(isSameAsLast ? before : initialState), fetching: true }));
      return ask({ ask: () => send(definition, ...values), show });
    },
  };
}

/**
 * Asks the back end for data that only one screen needs. Of several requests under way the newest
 * decides what shows; `ask` gives each caller its own answer and never throws. Data that has
 * changed at the back end is loaded again.
 */
export function useRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
) {
  const [requestState, setRequestState] = useState<RequestState<Answer>>(initialState);
  const request = useMemo(() => createRequest(definition, setRequestState), [definition]);
  useAutoRefetch(request);
  return { ...requestState, ask: request.ask };
}
