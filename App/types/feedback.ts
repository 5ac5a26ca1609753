/** What a shopper thinks of the app; "none" stands for what is unknown. */
export interface AppRating {
  uid: string;
  customer_id: number | string;
  email: string;
  phone: string;
  /** 1 to 5. */
  rating: number;
  description: string;
  os: 'android' | 'ios';
  app_version: string;
}
