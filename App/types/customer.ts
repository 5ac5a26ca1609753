import { ProductListItem } from './product';
import {
  anything,
  flag,
  id,
  list,
  maybe,
  needed,
  number,
  oneOrZero,
  orEmpty,
  type Read,
  record,
  text,
  withRaw,
} from './readers';
import { MemberVoucher, OnlineVoucher } from './voucher';

export type CompanyCode = 'ZBT' | 'NWK' | 'FMQ';

/** The member card ids of a customer by company; empty or absent without a card. */
export const MemberGroup = record({
  ZBT: maybe(text),
  NWK: maybe(text),
  FMQ: maybe(text),
});
export type MemberGroup = Read<typeof MemberGroup>;

const MemberDetail = record({
  /** The member number below the QR code. */
  id_card: maybe(text),
  /** 1 when verified, 0 when not; the back end may not say. */
  is_email_verified: maybe(oneOrZero),
  is_phone_verified: maybe(oneOrZero),
  member_email: maybe(text),
  /** "0000" stands for a missing number. */
  member_phone: maybe(text),
});

export const UserProfile = withRaw(
  record({
    customer_id: needed(id),
    first_name: text,
    last_name: maybe(text),
    email: text,
    /** Empty if the customer has none: then the app asks for it. Missing if it is unknown. */
    phone: maybe(orEmpty(text)),
    is_phone_valid: flag,
    /** 0 for a shopper without a member card; the back end may not say. */
    is_member: maybe(oneOrZero),
    is_paid_member: flag,
    is_allow_upgrade_member: flag,
    /** "1990-05-17" */
    birth_date: maybe(text),
    gender: maybe(text),
    /** 0 "Wanita", 1 "Pria" */
    sex: maybe(number),
    /** 1 "Menikah", 2 "Belum Menikah", 3 "Lainnya"; 0 when not set */
    marital_status: maybe(number),
    ktp: maybe(text),
    /** The app doesn't show these three, and sends them back. */
    city: maybe(anything),
    address: maybe(anything),
    birth_place: maybe(anything),
    member_detail: maybe(MemberDetail),
    group: maybe(MemberGroup),
  }),
);
export type UserProfile = Read<typeof UserProfile>;

/** What the profile form saves. */
export interface ProfileForm {
  full_name: string;
  birth_date: string;
  ktp: string;
  marital_status: number;
  sex: number;
  city: unknown;
  address: unknown;
  birth_place: unknown;
}

/** A profile whose member cards change. */
export interface ProfileWithMemberCards extends Partial<Omit<UserProfile, 'group'>> {
  group: MemberGroup;
  oldGroup: MemberGroup;
}

/** What the back end takes: all fields of the form, or a profile with all its member cards. */
export type ProfileChange = ProfileForm | { user: ProfileWithMemberCards };

/** The member cards that change, and other changed fields of the profile. */
export type MemberCardChange = Partial<ProfileWithMemberCards>;

/** What a page asks for: all fields of the form, or only the member cards that change. */
export type RequestedProfileChange = ProfileForm | { user: MemberCardChange };

export const MemberSummary = record({
  point: number,
  /** What the points are worth. */
  point_amount: number,
  tier_description: text,
  /** The text behind the member's QR code. */
  encryptedCard: text,
});
export type MemberSummary = Read<typeof MemberSummary>;

export const MembershipProfile = record({
  /** The points that expire next, and when: "26/12/31". */
  Point_exp: number,
  point_exp_date: text,
});
export type MembershipProfile = Read<typeof MembershipProfile>;

export interface MemberCard {
  company_id: string;
  member_id: string;
  member_pin: string;
}

export const MemberVouchers = record({
  arrvoucher: list(MemberVoucher),
  totamount: number,
});
export type MemberVouchers = Read<typeof MemberVouchers>;

export const OnlineVouchers = record({
  voucher_list: list(OnlineVoucher),
});
export type OnlineVouchers = Read<typeof OnlineVouchers>;

export const Wishlist = record({
  items: list(ProductListItem),
});
export type Wishlist = Read<typeof Wishlist>;

/** The SKUs of the whole wishlist, for the hearts on products. */
export const Wishes = record({
  skus: needed(list(text)),
});
export type Wishes = Read<typeof Wishes>;

export interface WishlistRange {
  wishlistFrom: number;
  wishlistSize: number;
}

export interface WishlistChange {
  method: 'add' | 'delete';
  sku: string;
  isProductScanned?: number;
  storeCodeNewRetail?: string;
}

/** One message of the inbox; a tap opens its link. */
export const InboxNotification = record({
  /** "promo", "news", "member" or "online" choose the icon. */
  notiftype: text,
  title: text,
  desc: text,
  urlimg: maybe(text),
  param: text,
});
export type InboxNotification = Read<typeof InboxNotification>;

export const InboxPage = record({
  rows: list(InboxNotification),
  page: number,
  is_last_page: flag,
});
export type InboxPage = Read<typeof InboxPage>;

/** Why customers close their accounts: they choose one of these. */
export const ClosingReason = record({
  inactive_reason_id: id,
  name: text,
});
export type ClosingReason = Read<typeof ClosingReason>;
