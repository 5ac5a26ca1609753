import type { MemberGroup } from './customer';

export interface CardLink {
  company_id: string;
  member_id: string;
  member_pass: string;
}

/** Whether the e-mail address or phone of an account already belongs to a member card. */
export interface MemberStatus {
  check_result?: {
    card_id?: string;
    /** 1: the card can be connected. 3: the e-mail address is taken. */
    status: 0 | 1 | 2 | 3;
  };
  new_member?: { Card: string }[];
}

export interface PointHistoryRow {
  receive_no: string;
  createdate: string;
  /** Negative when points were used. */
  jml_point: number;
}

export interface PointHistoryPage {
  rows: PointHistoryRow[];
  count: number;
  is_last_page: boolean;
  current_page: number;
}

/** The registration as a member of the sister brand. */
export interface OrvRegistration {
  phone: string;
  otp: string;
  email: string;
  full_name: string;
  birth_date: string;
}

export interface OrvMember {
  groups: MemberGroup;
}

/** A member card with its passkey, or the request to raise the card just linked. */
export type MemberLogin = { card_id: string; passkey: string } | 'requestToMemberUpgrade';

export interface StampExchangeProduct {
  sku: string;
  product_name: string;
  product_images: { image_url: string }[];
  price: number;
  /** What the stamps take off the price. */
  discount: number;
  stamps_to_exchange: number;
  product_digital_stamps_id: number;
}

export interface StampProgramDetail {
  config_digital_stamps_id: number;
  /** The amount spent that earns one stamp. */
  collection_factor: number;
  collection_period: string;
  exchange_period: string;
  valid_for_transaction_translate: string;
  items: StampExchangeProduct[];
  stamps_can_be_exchange: number[];
}

/** Two texts such as "01 Januari 2026 00:00:00". */
export interface StampExchangePeriod {
  exchange_start_date: string;
  exchange_end_date: string;
}

export interface StampBalance {
  currentStamp: number;
  maxStampPerPage: number;
  maxColumnStampPerPage: number;
}

export interface StampExchange {
  business_unit: string;
  stamp: {
    config_digital_stamps_id: number;
    product_digital_stamps_id: number;
    otp?: string;
  };
  cart: {
    sku: string;
    stamp_used: number;
    stamp_discount: number;
    minicart_id: string | null;
    device: string;
    device_token?: string | null;
    payment_cart_id: string | null;
    analytics?: {
      appsflyer: { appsflyer_id?: string | null; customer_user_id?: string | null };
    };
  };
}
