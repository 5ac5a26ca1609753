import { byKey, flag, maybe, number, type Read, record, text } from './readers';

/** An order of another marketplace that opens an account here. */
export const MarketplaceAcquisition = record({
  /** Signs the customer in. */
  token: text,
  haveUsed: flag,
  brand: text,
  voucherCode: text,
});
export type MarketplaceAcquisition = Read<typeof MarketplaceAcquisition>;

export interface CrashFeedback {
  event_id: string;
  name: string;
  email: string;
  comments: string;
}

/** What the back end says about a visit of a store. */
export const StoreVisit = record({
  store_code: maybe(text),
  store_name: maybe(text),
  is_valid: flag,
  /** When the visit must be checked again; the phone sets it. */
  time_expire: maybe(text),
});
export type StoreVisit = Read<typeof StoreVisit>;

/** When the shopper may be asked for a rating. */
export const RatingHistory = record({
  /** The hint over "Review Aplikasi" has not been shown yet. */
  firstTime: flag,
  /** How often each page was opened. */
  visits: byKey(number),
  /** When the sheet was last shown in each place. */
  shown: byKey(text),
});
export type RatingHistory = Read<typeof RatingHistory>;

export interface StoreVisitQuery {
  store_code: string;
}
