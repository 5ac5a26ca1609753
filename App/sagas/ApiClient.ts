import type { RequestDefinition } from '@/library/http/define';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type { ApiResponse } from '@/types/api';

type Requests = typeof requests;

/** One method for each request of the table; none of them ever throws. */
export type ApiClient = {
  [Name in keyof Requests]: Requests[Name] extends RequestDefinition<infer Values, infer Answer>
    ? (...values: Values) => Promise<ApiResponse<Answer>>
    : never;
};

export const apiClient = Object.fromEntries(
  Object.entries(requests).map(([name, definition]) => [
    name,
    (...values: never[]) => send(definition as RequestDefinition<never[], unknown>, ...values),
  ]),
) as ApiClient;
