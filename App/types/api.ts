/** The JSON body of every answer of the back end. */
export interface ApiEnvelope<Data = unknown> {
  /** Set when the back end refuses the request, whatever the HTTP status says. */
  error?: unknown;
  message?: string;
  data?: Data;
  /** How many entries a list request matches in all. */
  total?: number;
  /** Holds the reason for some refusals of the cart. */
  errors?: { message?: string; code?: number } | null;
}

/** The kinds of data at the back end. A request that changes one makes answers with it stale. */
export type Tag =
  | 'addresses'
  | 'bankAccounts'
  | 'cards'
  | 'cart'
  | 'deals'
  /** Which products have a heart; `wishlist` stands for the lists that show them. */
  | 'hearts'
  | 'inbox'
  /** Prices and other terms of the shop. No request of the app changes them. */
  | 'offers'
  | 'orders'
  | 'points'
  | 'profile'
  | 'purchases'
  | 'returns'
  | 'reviews'
  | 'stamps'
  /** Whether a product can be bought, and how many pieces of it. */
  | 'stock'
  | 'vouchers'
  | 'wishlist';

/** The outcome of a request. A request never rejects: a failure is a response, too. */
export interface ApiResponse<Data = unknown> {
  /** The back end was reached and answered with a success status. */
  ok: boolean;
  problem:
    | 'NETWORK_ERROR'
    | 'TIMEOUT_ERROR'
    /** Nothing was done: the phone was offline, or the back end was overloaded. */
    | 'NOT_BEGUN'
    | 'CLIENT_ERROR'
    | 'SERVER_ERROR'
    /** The requested thing doesn't exist. */
    | 'NOT_FOUND'
    /** The answer doesn't have the form that the app expects. */
    | 'UNREADABLE'
    | null;
  data: ApiEnvelope<Data> | null;
  status: number | null;
  headers: Record<string, string>;
  /** The kinds of data in the answer. */
  providesTags?: Tag[];
  /** The kinds of data that the request changes. */
  invalidatesTags?: Tag[];
}

/**
 * The response to a change. Even after a failure, the change may have been made: `sendOnce`,
 * `retryIdempotent` and `hintIfLost` find that out, or tell the shopper how to.
 */
export type UnsureResponse<Data = unknown> = ApiResponse<Data> & { isUnsure?: true };

/**
 * The final response to a change: it was made, it was refused, or the shopper is told where to
 * check.
 */
export type SureResponse<Data = unknown> = ApiResponse<Data> & { isUnsure?: never };
