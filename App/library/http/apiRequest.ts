import { useMemo, useState } from 'react';
import type { ApiResponse } from '@/types/api';
import { exchange } from './exchange';
import { failureText, succeeded } from './outcome';
import { addressOf, authorization, roots } from './send';

/** Headers to send, or `{ authorization: true }` for the customer's token. */
export type RequestHeaders = Record<string, string> | { authorization: true } | null;

export type RequestCallback<Answer> = (answer: { response: ApiResponse<Answer> }) => void;

interface HandleState<Data> {
  /** The payload of the last successful answer. */
  data: Data | null;
  /** Why the last request failed, in words for the shopper; else empty. */
  error: string;
  fetching: boolean;
}

const idle = { data: null, error: '', fetching: false };

/** The token goes only to the app's own services; no header ever holds the bare `true`. */
const headersFor = async (address: string, headers?: RequestHeaders) =>
  headers?.authorization === true
    ? authorization(address)
    : ((headers ?? {}) as Record<string, string>);

function createHandle<Data>(
  root: string,
  show: (change: (state: HandleState<Data>) => HandleState<Data>) => void,
) {
  let newest = 0;
  let running = 0;

  async function request<Answer>(
    method: string,
    address: string,
    body: unknown,
    headers?: RequestHeaders,
    callback?: RequestCallback<Answer>,
  ): Promise<ApiResponse<Answer>> {
    newest += 1;
    running += 1;
    const turn = newest;
    show((state) => ({ ...state, fetching: true }));
    const response = await exchange<Answer>({
      method,
      address,
      headers: await headersFor(address, headers),
      body,
    });
    running -= 1;
    const fetching = running > 0;
    show((state) => {
      if (turn !== newest) return { ...state, fetching };
      return succeeded(response)
        ? { data: (response.data?.data ?? null) as Data | null, error: '', fetching }
        : { ...state, error: failureText(response), fetching };
    });
    callback?.({ response });
    return response;
  }

  return {
    get: <Answer = Data>(
      path: string,
      headers?: RequestHeaders,
      callback?: RequestCallback<Answer>,
    ) => request('GET', addressOf(root, path), undefined, headers, callback),

    /** Sends the body as it is; the back end expects its fields in `{ data: … }`. */
    post: <Answer = Data>(
      path: string,
      body: unknown,
      headers?: RequestHeaders,
      callback?: RequestCallback<Answer>,
    ) => request('POST', addressOf(root, path), body, headers, callback),

    /** The same for requests of the payment service. */
    postCart: <Answer = Data>(
      path: string,
      body: unknown,
      headers?: RequestHeaders,
      callback?: RequestCallback<Answer>,
    ) => request('POST', addressOf(roots.payment, path), body, headers, callback),
  };
}

/**
 * A screen's own line to the back end, for data that no other screen needs. Each handle keeps the
 * state of its requests; of several under way, the newest decides what it shows.
 */
export function useApiRequest<Data = unknown>(root?: string | false | null) {
  const [state, show] = useState<HandleState<Data>>(idle);
  const handle = useMemo(() => createHandle<Data>(root || roots.api, show), [root]);
  return { ...handle, ...state };
}
