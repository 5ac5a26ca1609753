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
  /** The payload of the last success for these values; it stays after a failure. */
  data: Answer | null;
  /** The server's time when it sent the data. */
  answeredAt: number;
  /** Why the newest request failed, in words for the shopper; else empty. */
  error: string;
  /** The newest request was refused, or there is no such data: a retry is of no use. */
  isRefused: boolean;
  fetching: boolean;
}

const initialState = { data: null, answeredAt: 0, error: '', isRefused: false, fetching: false };

interface Options {
  /** Retries the request until it is answered: for a page that doesn't show its failure. */
  isRetried?: boolean;
}

/** Sends the requests of one `useRequest` and sets its state. */
function createRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  setState: (change: (before: RequestState<Answer>) => RequestState<Answer>) => void,
  isRetried: boolean,
) {
  const { ask, follow } = createRefetcher<Answer>(definition);
  let lastValues: Values | undefined;
  const show = (response: ApiResponse<Answer>, isAwaited: boolean) =>
    setState((before) => ({
      data: succeeded(response) ? (response.data?.data ?? null) : before.data,
      answeredAt: succeeded(response) ? serverTime(response.headers) : before.answeredAt,
      // If a refetch in the background fails for now, the shopper isn't told.
      error: isAwaited || !failedForNow(response) ? (failureOf(response) ?? '') : before.error,
      isRefused: isRefused(response),
      fetching: false,
    }));
  return {
    follow,
    ask(...values: Values): Promise<ApiResponse<Answer>> {
      // Data for other values is removed.
      const isSameAsLast = isSame(values, lastValues);
      lastValues = values;
      setState((before) => ({ ...(isSameAsLast ? before : initialState), fetching: true }));
      const isThere = isRetried ? () => true : undefined;
      return ask({ ask: () => send(definition, ...values), show, isThere });
    },
  };
}

/**
 * Loads data that only one screen needs, by calls of `ask`. The newest call decides what is shown,
 * but each gets its own answer, and none throws. Data that has changed at the back end is
 * refetched.
 */
export function useRequest<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  { isRetried = false }: Options = {},
) {
  const [requestState, setRequestState] = useState<RequestState<Answer>>(initialState);
  const request = useMemo(
    () => createRequest(definition, setRequestState, isRetried),
    [definition, isRetried],
  );
  useAutoRefetch(request);
  return { ...requestState, ask: request.ask };
}
