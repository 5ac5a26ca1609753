import type { StoreNewRetailData } from './store';

/** An order of another marketplace that opens an account here. */
export interface MarketplaceAcquisition {
  /** Signs the customer in. */
  token: string;
  haveUsed: boolean;
  brand?: string;
  voucherCode?: string;
}

export interface CrashFeedback {
  event_id: string;
  name: string;
  email: string;
  comments: string;
}

/** What the back end says about a visit of a store. */
export interface StoreVisit extends Partial<StoreNewRetailData> {
  is_valid: boolean;
  /** When the visit must be checked again; the phone sets it. */
  time_expire?: string;
}

export interface StoreVisitQuery {
  store_code: string;
}
