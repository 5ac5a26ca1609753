export interface SavedCard {
  /** Hidden but for its ends: "48111111-1114". */
  cc_number: string;
  cc_name: string;
  /** "MASTERCARD", "VISA" or "JCB" have a logo. */
  cc_brand: string;
  customer_id: number;
}

export interface CardVerificationRequest {
  card_number: string;
  card_exp_month: string;
  card_exp_year: string;
  card_cvv: string;
  cc_name: string;
  customer_id: number;
  /** The first 8 digits, "-", the last 4. */
  masked_card: string;
  /** The card that this one replaces, written the same way. */
  prev_card?: string;
}

export interface CardRemoval {
  customer_id: number;
  masked_card: string;
}

/** The page of the payment service that verifies a card. */
export interface CardVerification {
  redirect_url: string;
}
