import type { Amount } from './cart';
import type { ProductVariant } from './product';

/** The most that can be ordered to a district; both fields hold the same number. */
export interface MaxStock {
  max_stock?: number;
  /** False when the question failed. */
  max_qty: number | false;
}

export interface CanDelivery {
  can_delivery: boolean;
  can_delivery_ownfleet?: boolean;
  can_delivery_gosend?: boolean;
  can_delivery_bluebird?: boolean;
  can_pickup?: boolean;
  courier_list?: { courier_id: number }[];
}

export interface RemainingVoucher {
  remaining: number;
}

export interface PromoVoucherDetail {
  voucher_code: string;
  name?: string;
  description?: string;
  discount_amount?: Amount;
  start_date?: string;
  end_date?: string;
  limit_used?: number;
}

export interface TimedVoucher {
  voucherPDP: {
    text: string;
    disc_price: number;
    /** "23:59:59" */
    end_time: string;
    manipulate_value: number;
    voucher: string;
  }[];
  voucherDetail: { data: { times_used: string; limit_used: string } };
}

/** The store that the shopper picks the product up in. */
export interface PickupSelection {
  sku: string;
  activeVariant?: Partial<ProductVariant> | null;
  quantity: number;
  deliveryMethod: 'pickup';
  storeName: string;
  storeCode: string;
  pickupCode: string;
  /** In kilometres. */
  distance?: number | string;
  itmData?: { itm_source?: string; itm_campaign?: string; itm_term?: string };
}
