import type { ProductListItem } from './product';
import type { MemberVoucher, OnlineVoucher } from './voucher';

export type CompanyCode = 'ZBT' | 'NWK' | 'FMQ';

/** The member card ids of a customer by company; empty or absent without a card. */
export type MemberGroup = { [Company in CompanyCode]?: string | null };

export interface MemberDetail {
  /** The member number below the QR code. */
  id_card: string;
  /** 1 when verified, else 0. */
  is_email_verified: number;
  is_phone_verified: number;
  member_email: string;
  /** "0000" stands for a missing number. */
  member_phone: string;
}

export interface UserProfile {
  customer_id: number;
  first_name: string;
  last_name?: string;
  email: string;
  phone: string;
  is_phone_valid: boolean;
  /** 0 for a shopper without a member card. */
  is_member: number;
  is_paid_member: boolean;
  is_allow_upgrade_member: boolean;
  /** "1990-05-17" */
  birth_date?: string | null;
  gender?: string | null;
  /** 0 "Wanita", 1 "Pria" */
  sex?: number;
  /** 1 "Menikah", 2 "Belum Menikah", 3 "Lainnya"; 0 when not set */
  marital_status?: number;
  ktp?: string;
  city?: string;
  address?: string;
  birth_place?: string;
  member_detail?: MemberDetail;
  group?: MemberGroup;
}

/** What the profile form saves. */
export interface ProfileForm {
  full_name: string;
  birth_date: string;
  ktp: string;
  marital_status: number;
  sex: number;
  city: string;
  address: string;
  birth_place: string;
}

/** A profile whose member cards change. */
export interface RegroupedProfile extends Partial<Omit<UserProfile, 'group'>> {
  group: MemberGroup;
  oldGroup: MemberGroup;
}

export type ProfileChange = ProfileForm | { user: RegroupedProfile };

export interface MemberSummary {
  point: number;
  /** What the points are worth. */
  point_amount: number;
  tier_description: string;
  /** The text behind the member's QR code. */
  encryptedCard: string;
}

export interface MembershipProfile {
  /** The points that expire next, and when: "26/12/31". */
  Point_exp: number;
  point_exp_date: string;
}

export interface MemberCard {
  company_id: string;
  member_id: string;
  member_pin: string;
}

export interface MemberVouchers {
  arrvoucher: MemberVoucher[];
  totamount: number;
}

export interface OnlineVouchers {
  voucher_list: OnlineVoucher[];
}

export interface Wishlist {
  items: ProductListItem[];
}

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
export interface InboxNotification {
  /** "promo", "news", "member" or "online" choose the icon. */
  notiftype: string;
  title: string;
  desc: string;
  urlimg?: string;
  param: string;
}

export interface InboxPage {
  rows: InboxNotification[];
  page: number;
  is_last_page: boolean;
}

export interface ClosingReason {
  inactive_reason_id: number;
  name: string;
}
