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

/** What changes together at the back end. */
export type Tag =
  | 'addresses'
  | 'bankAccounts'
  | 'cards'
  | 'cart'
  | 'deals'
  /** Which products have a heart; `wishlist` stands for the lists that show them. */
  | 'hearts'
  | 'inbox'
  /** Prices and what else the shop offers at the moment: nothing in the app changes them. */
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

/** What became of one request. A request never throws; it ends in one of these. */
export interface ApiResponse<Data = unknown> {
  /** The back end was reached and answered with a success status. */
  ok: boolean;
  problem:
    | 'NETWORK_ERROR'
    | 'TIMEOUT_ERROR'
    /** Nothing was done: the phone was offline, or the back end had no time for it. */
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
  /** After a change of these the answer is out of date. */
  providesTags?: Tag[];
  /** What the request changes. */
  invalidatesTags?: Tag[];
}

/**
 * The answer to a change. When it has failed, the change may be made all the same: `sendOnce`,
 * `retryIdempotent` and `hintIfLost` find out, or tell the shopper how to.
 */
export type UnsureResponse<Data = unknown> = ApiResponse<Data> & { isUnsure?: true };

/** What became of a change for certain. */
export type SureResponse<Data = unknown> = ApiResponse<Data> & { isUnsure?: never };
