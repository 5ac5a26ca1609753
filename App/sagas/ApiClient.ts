import type { Changing, RequestDefinition } from '@/http/define';
import { createSessionBoundSend, type Send, send } from '@/http/send';
import { requests } from '@/shop/requests';
import type { ApiResponse, UnsureResponse } from '@/types/api';

type Requests = typeof requests;

/** One method for each request of the table; none of them ever throws. */
export type ApiClient = {
  [Name in keyof Requests]: Requests[Name] extends RequestDefinition<infer Values, infer Answer>
    ? (
        ...values: Values
      ) => Promise<Requests[Name] extends Changing ? UnsureResponse<Answer> : ApiResponse<Answer>>
    : never;
};

type SignedInOnly = {
  [Name in keyof Requests]: Requests[Name] extends { token: true } ? Name : never;
}[keyof Requests];

/**
 * Only the requests that need no sign-in. Records that are `customerBound` get the whole client.
 */
export type GuestClient = Omit<ApiClient, SignedInOnly>;

const clientOf = (ask: Send) =>
  Object.fromEntries(
    Object.entries(requests).map(([name, definition]) => [
      name,
      (...values: never[]) => ask(definition as RequestDefinition<never[], unknown>, ...values),
    ]),
  ) as ApiClient;

export const apiClient = clientOf(send);

/** The client for one change: it sends nothing more once its customer has signed out. */
export const createSessionBoundClient = () => clientOf(createSessionBoundSend());
