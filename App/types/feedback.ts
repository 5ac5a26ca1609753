import type { Id } from './readers';
/** What a shopper thinks of the app; "none" stands for what is unknown. */
export interface AppRating {
  uid: string;
  customer_id: Id;
  email: string;
  phone: string;
  /** 1 to 5. */
  rating: number;
  description: string;
  os: 'android' | 'ios';
  app_version: string;
}

/** A row of the spreadsheet with opinions about the app. */
export interface AppOpinion {
  description: string;
  rating: number;
  category: string[];
  /** Where the shopper was asked. */
  location: string;
  app_version: string;
}
