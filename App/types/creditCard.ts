import { type Id, id, type Read, record, text } from './readers';

export const SavedCard = record({
  /** Only the first and last digits: "48111111-1114". */
  cc_number: text,
  cc_name: text,
  /** "MASTERCARD", "VISA" or "JCB" have a logo. */
  cc_brand: text,
  customer_id: id,
});
export type SavedCard = Read<typeof SavedCard>;

export interface CardVerificationRequest {
  card_number: string;
  card_exp_month: string;
  card_exp_year: string;
  card_cvv: string;
  cc_name: string;
  /** Always a number here, also where the sign-in names the customer by a text. */
  customer_id: number;
  /** The first 8 digits, "-", the last 4. */
  masked_card: string;
  /** The card that this one replaces, written the same way. */
  prev_card?: string;
}

export interface CardRemoval {
  customer_id: Id;
  masked_card: string;
}

/** The page of the payment service that verifies a card. */
export const CardVerification = record({
  redirect_url: text,
});
export type CardVerification = Read<typeof CardVerification>;
