import { id, list, maybe, number, type Read, record, text } from './readers';

/** One purchase in a store. */
export const OfflineOrder = record({
  store_name: text,
  receive_no: text,
  trxdate: text,
  amount: number,
  point: number,
});
export type OfflineOrder = Read<typeof OfflineOrder>;

/** One printed line of a receipt. */
export const ReceiptLine = record({
  CONTENT: maybe(text),
});
export type ReceiptLine = Read<typeof ReceiptLine>;

/** One delivery order or one installation job of a receipt. */
export const DeliveryOrder = record({
  notrans: text,
  jobid: maybe(id),
  siteid: maybe(id),
  dlv_status_desc: maybe(text),
  ins_status_desc: maybe(text),
});
export type DeliveryOrder = Read<typeof DeliveryOrder>;

export const DeliveryOrderStatus = record({
  notrans: maybe(text),
  cust_addr_lat: maybe(number),
  cust_addr_lng: maybe(number),
  items: maybe(list(record({ title: text, qty: number }))),
  dlv_status: maybe(text),
  dlv_date: maybe(text),
  dlv_starttime: maybe(text),
  dlv_endtime: maybe(text),
  arr_receiver_name: maybe(text),
  deliveryCarPoliceNo: maybe(text),
  /** "DD-MM-YYYY HH:mm" */
  deliveryETA: maybe(text),
  /** `currentSeq` is the stop that the route has reached, `customerSeq` the customer's stop. */
  currentSeq: maybe(number),
  customerSeq: maybe(number),
  ins_status: maybe(text),
  ins_date: maybe(text),
  ins_starttime: maybe(text),
  ins_endtime: maybe(text),
  installerName: maybe(text),
});
export type DeliveryOrderStatus = Read<typeof DeliveryOrderStatus>;

export const InstallerLocation = record({
  lat: number,
  lon: number,
});
export type InstallerLocation = Read<typeof InstallerLocation>;

export interface SatisfactionRate {
  transaction_no: string;
  /** 1 is good, 2 fair, 3 poor. */
  rating_delivery: number;
  rating_installation: number;
  notes: string;
}

/** A receipt that a shopper without membership has looked up on this phone. */
export const SavedReceipt = record({
  receiptNo: text,
  deliveryOrder: number,
});
export type SavedReceipt = Read<typeof SavedReceipt>;
