import type { RequestDefinition } from '@/http/define';
import type { requests } from '@/shop/requests';
import type { Id } from '@/types/readers';
import type { SampleState } from './state';

type Requests = typeof requests;
export type RequestName = keyof Requests;

type ValuesOf<Name extends RequestName> =
  Requests[Name] extends RequestDefinition<infer Values, unknown> ? Values : never;
type AnswerOf<Name extends RequestName> =
  Requests[Name] extends RequestDefinition<infer _Values, infer Answer> ? Answer : never;

export interface Call<Name extends RequestName = RequestName> {
  /** The arguments of the app's request. Those from its path or query are texts. */
  values: ValuesOf<Name>;
  /** The address's query by its keys, for requests with many of them. */
  query: Record<string, string>;
  state: SampleState;
  /** The customer of the request's token; null for a guest, or if the token has expired. */
  customerId: Id | null;
  headers: Headers;
  /** The back end's address as this caller knows it: "http://localhost:8080". */
  origin: string;
  now: Date;
}

/** A refusal: the text is shown to the shopper. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** The answer's `data` with more fields beside it, such as the `total` of a list. */
export class Envelope<Data> {
  constructor(
    readonly data: Data,
    readonly fields: Record<string, unknown>,
  ) {}
}

export type Answers = {
  [Name in RequestName]?: (call: Call<Name>) => AnswerOf<Name> | Envelope<AnswerOf<Name>>;
};
