/** One purchase in a store. */
export interface OfflineOrder {
  store_name: string;
  receive_no: string;
  trxdate: string;
  amount: number;
  point: number;
}

/** One printed line of a receipt. */
export interface ReceiptLine {
  CONTENT: string;
}

/** One delivery order or one installation job of a receipt. */
export interface DeliveryOrder {
  notrans: string;
  jobid: string;
  siteid: string;
  dlv_status_desc?: string;
  ins_status_desc?: string;
}

export interface DeliveryOrderStatus {
  notrans: string;
  cust_addr_lat?: number | string;
  cust_addr_lng?: number | string;
  items: { title: string; qty: number }[];
  dlv_status?: string;
  dlv_date?: string;
  dlv_starttime?: string;
  dlv_endtime?: string;
  arr_receiver_name?: string;
  deliveryCarPoliceNo?: string;
  /** "DD-MM-YYYY HH:mm" */
  deliveryETA?: string;
  /** The stop of the day's route that is served now, and the customer's own. */
  currentSeq?: number | string;
  customerSeq?: number | string;
  ins_status?: string;
  ins_date?: string;
  ins_starttime?: string;
  ins_endtime?: string;
  installerName?: string;
}

export interface InstallerLocation {
  lat: number | string;
  lon: number | string;
}

export interface SatisfactionRate {
  transaction_no: string;
  /** 1 is good, 2 fair, 3 poor. */
  rating_delivery: number;
  rating_installation: number;
  notes: string;
}

/** A receipt that a shopper without membership has looked up on this phone. */
export interface SavedReceipt {
  receiptNo: string;
  deliveryOrder: number;
}
