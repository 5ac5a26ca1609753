import type { SocialProvider } from '@/types/account';
import type { CustomerAddress } from '@/types/address';
import type { Cart, CartItem } from '@/types/cart';
import type { SavedCard } from '@/types/creditCard';
import type { CompanyCode, InboxNotification, UserProfile } from '@/types/customer';
import type { PointHistoryRow } from '@/types/membership';
import type { OnlineOrder, OrderItem, OrderShipment } from '@/types/order';
import type { Id } from '@/types/readers';
import type { DeliveryOrderStatus, OfflineOrder, ReceiptLine } from '@/types/receipt';
import type { ProductReview } from '@/types/review';
import type { MemberVoucher, OnlineVoucher, VoucherDeal } from '@/types/voucher';

export interface StoredCustomer {
  profile: UserProfile;
  password: string;
  /** Has not bought anything yet. */
  is_new: boolean;
  /** Social accounts that may sign in. */
  social: SocialProvider[];
  addresses: CustomerAddress[];
  /** The sku of each wished product, the newest first. */
  wishlist: string[];
  cards: SavedCard[];
  inbox: InboxNotification[];
  /** The newest first; the balance is their sum. */
  points: PointHistoryRow[];
  stamps: number;
}

/** A member card, also one that no account is connected with. */
export interface StoredMemberCard {
  company: CompanyCode;
  passkey: string;
  customer_id: Id | null;
  /** The card can be connected with the account that has this e-mail address. */
  email?: string;
}

/** A new card, which the shopper has to confirm on the bank's page. */
export interface PendingCard {
  saved: SavedCard;
  /** The card that it replaces. */
  prev_card?: string;
  /** The shopper has confirmed the card, and it is saved. */
  isVerified?: boolean;
}

export type StoredLine = CartItem &
  Required<Pick<CartItem, 'prices' | 'max_qty'>> & {
    /** The customer whose stamps pay for it. */
    stamps_of?: Id;
  };

export interface StoredCart extends Cart {
  minicart_id: string;
  items: StoredLine[];
}

/** What a customer is about to pay: the lines that were ticked when the cart was handed over. */
export interface Handover {
  minicart_id: string;
  customer_id: Id;
  items: StoredLine[];
}

export interface StoredItem extends OrderItem {
  sales_order_item_id: Id;
}

export interface StoredShipment extends OrderShipment {
  details: StoredItem[];
}

/** An order without the fields that are calculated for each answer. */
export interface StoredOrder
  extends Omit<
    OnlineOrder,
    | 'refund'
    | 'review_status'
    | 'skuList'
    | 'productNameList'
    | 'can_repeat_order'
    | 'can_cancel_order'
    | 'use_print'
  > {
  /** Null for a shopper without an account. */
  customer_id: Id | null;
  shipment: StoredShipment[];
}

/** A delivery or an installation. The app requests it by its number. */
export type StoredJob = DeliveryOrderStatus & { notrans: string };

/** A purchase in a store, with its printed receipt, deliveries and installations. */
export interface StoredReceipt extends OfflineOrder {
  /** Null for a shopper without membership. */
  customer_id: Id | null;
  printed: ReceiptLine[];
  deliveries: StoredJob[];
  installations: StoredJob[];
}

export interface StoredReview extends Omit<ProductReview, 'like_count' | 'is_customer_liked'> {
  url_key: string;
  /** Null for the sample's other shoppers. */
  customer_id: Id | null;
  /** The purchase that was reviewed. */
  sales_order_item_id: Id | null;
  /** Likes from shoppers who are not sample customers. */
  likes: number;
  /** A review can be changed once. */
  is_changed: boolean;
}

/** A deal with the amount of its vouchers. */
export interface StoredDeal extends VoucherDeal {
  amount: number;
}

/** A customer's vouchers: for the tills of stores, and for the app. */
export interface Wallet {
  store: MemberVoucher[];
  online: OnlineVoucher[];
}
