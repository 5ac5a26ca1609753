import { MemberGroup } from './customer';
import { flag, type Id, id, list, maybe, number, type Read, record, text } from './readers';

export interface CardLink {
  company_id: string;
  member_id: string;
  member_pass: string;
}

/** Whether the e-mail address or phone of an account already belongs to a member card. */
export const MemberStatus = record({
  check_result: maybe(
    record({
      card_id: maybe(text),
      /** 1: the card can be connected. 3: the e-mail address is taken. */
      status: maybe(number),
    }),
  ),
  new_member: maybe(
    list(
      record({
        Card: text,
      }),
    ),
  ),
});
export type MemberStatus = Read<typeof MemberStatus>;

export const PointHistoryRow = record({
  receive_no: text,
  createdate: text,
  /** Negative when points were used. */
  jml_point: number,
});
export type PointHistoryRow = Read<typeof PointHistoryRow>;

export const PointHistoryPage = record({
  rows: list(PointHistoryRow),
  count: number,
  is_last_page: flag,
  current_page: number,
});
export type PointHistoryPage = Read<typeof PointHistoryPage>;

/** The registration as a member of the sister brand. */
export interface OrvRegistration {
  phone: string;
  otp: string;
  email: string;
  full_name: string;
  birth_date: string;
}

export const OrvMember = record({
  groups: maybe(MemberGroup),
});
export type OrvMember = Read<typeof OrvMember>;

/** A member card with its passkey, or the request to upgrade the card that was just connected. */
export type MemberLogin = { card_id: string; passkey: string } | 'requestToMemberUpgrade';

export const StampExchangeProduct = record({
  sku: text,
  product_name: text,
  product_images: list(
    record({
      image_url: maybe(text),
    }),
  ),
  price: number,
  /** What the stamps take off the price. */
  discount: number,
  stamps_to_exchange: number,
  product_digital_stamps_id: id,
});
export type StampExchangeProduct = Read<typeof StampExchangeProduct>;

export const StampProgramDetail = record({
  config_digital_stamps_id: id,
  /** The amount spent that earns one stamp. */
  collection_factor: number,
  collection_period: text,
  exchange_period: text,
  valid_for_transaction_translate: text,
  items: maybe(list(StampExchangeProduct)),
  stamps_can_be_exchange: list(number),
});
export type StampProgramDetail = Read<typeof StampProgramDetail>;

/** Two texts such as "01 Januari 2026 00:00:00". */
export const StampExchangePeriod = record({
  exchange_start_date: text,
  exchange_end_date: text,
});
export type StampExchangePeriod = Read<typeof StampExchangePeriod>;

export const StampBalance = record({
  currentStamp: number,
  maxStampPerPage: number,
  maxColumnStampPerPage: number,
});
export type StampBalance = Read<typeof StampBalance>;

export interface StampExchange {
  business_unit: string;
  stamp: {
    config_digital_stamps_id: Id;
    product_digital_stamps_id: Id;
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
