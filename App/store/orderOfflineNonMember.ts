import type { SavedReceipt } from '@/types/receipt';
import { noFields, storeRecord, withData } from './storeRecord';

const isOther = (receipt: SavedReceipt) => (other: SavedReceipt) =>
  receipt.receiptNo !== other.receiptNo || receipt.deliveryOrder !== other.deliveryOrder;

const orderOfflineNonMember = storeRecord(
  {
    /** The receipts that were looked up on this phone, the newest first. */
    orderList: [] as SavedReceipt[],
  },
  (define) => ({
    addNewOrder: define(withData<SavedReceipt>, ({ orderList }, { data }) => ({
      orderList: [data, ...orderList.filter(isOther(data))],
    })),
    removeOrder: define(withData<SavedReceipt>, ({ orderList }, { data }) => ({
      orderList: orderList.filter(isOther(data)),
    })),

    // Offered to code added by a build: the app itself uses none of these.
    resetOrder: define(noFields, { orderList: [] }),
  }),
);

export const { INITIAL_STATE, reducer, types: orderOfflineNonMemberTypes } = orderOfflineNonMember;
export default orderOfflineNonMember.creators;
