import type { ProductVariant } from './product';
import { converted, flag, list, maybe, number, type Read, record, text } from './readers';

/** The most that can be ordered to a district. */
export interface MaxStock {
  max_stock?: number;
  /** The same under another name; false when the request failed. */
  max_qty?: number | false;
}
export const MaxStock = converted(
  record({ max_stock: maybe(number), max_qty: maybe(number) }),
  (stock): MaxStock => ({ ...stock, max_stock: stock.max_stock ?? stock.max_qty }),
);

export const DeliveryWays = record({
  can_delivery: maybe(flag),
  can_delivery_ownfleet: maybe(flag),
  can_delivery_gosend: maybe(flag),
  can_delivery_bluebird: maybe(flag),
  can_pickup: maybe(flag),
  courier_list: maybe(
    list(
      record({
        courier_id: number,
      }),
    ),
  ),
});
export type DeliveryWays = Read<typeof DeliveryWays>;

export const RemainingVoucher = record({
  remaining: number,
});
export type RemainingVoucher = Read<typeof RemainingVoucher>;

export const PromoVoucherDetail = record({
  voucher_code: text,
  name: maybe(text),
  description: maybe(text),
  discount_amount: maybe(number),
  start_date: maybe(text),
  end_date: maybe(text),
  limit_used: maybe(number),
});
export type PromoVoucherDetail = Read<typeof PromoVoucherDetail>;

export const TimedVoucher = record({
  voucherPDP: list(
    record({
      text: text,
      disc_price: number,
      /** "23:59:59" */
      end_time: text,
      manipulate_value: number,
      voucher: text,
    }),
  ),
  voucherDetail: record({
    data: record({
      times_used: text,
      limit_used: text,
    }),
  }),
});
export type TimedVoucher = Read<typeof TimedVoucher>;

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
