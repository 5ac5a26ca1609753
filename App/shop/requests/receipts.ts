import { get, post } from '@/http/define';
import { type Id, list, nothing, number, orEmpty, orNull, record, text } from '@/types/readers';
import {
  DeliveryOrder,
  DeliveryOrderStatus,
  InstallerLocation,
  OfflineOrder,
  ReceiptLine,
  type SatisfactionRate,
} from '@/types/receipt';
import { guestsToo, signedIn } from './options';

export const receipts = {
  getStorePurchases: get(() => orEmpty(record({ rows: list(OfflineOrder), count: number })))<
    [page: number]
  >('/user/domvela/transaction-list?page', { ...signedIn, providesTags: ['purchases'] }),
  getReceiptNumbers: get(() => list(text))('/user/domvela/receipt-list', guestsToo),
  getDigitalReceipt: get(() => orNull(list(ReceiptLine)))<[receiptNo: string]>(
    '/user/domvela/digital-receipt?receipt_no',
    guestsToo,
  ),
  getDeliveries: get(() => orNull(list(DeliveryOrder)))<[receiptNo: string]>(
    '/user/domvela/transaction-delivery-list?receipt_no',
    { ...guestsToo, providesTags: ['purchases'] },
  ),
  getInstallations: get(() => orNull(list(DeliveryOrder)))<[receiptNo: string]>(
    '/user/domvela/transaction-installation-list?receipt_no',
    { ...guestsToo, providesTags: ['purchases'] },
  ),
  getDeliveryStatus: get(() => orNull(DeliveryOrderStatus))<
    [noTrans: string, jobId: Id, siteId: Id]
  >('/user/domvela/delivery-status?notrans&jobid&siteid', {
    ...guestsToo,
    providesTags: ['purchases'],
  }),
  getInstallationStatus: get(() => orNull(DeliveryOrderStatus))<[noTrans: string, jobId: Id]>(
    '/user/domvela/installation-status?notrans&jobid',
    { ...guestsToo, providesTags: ['purchases'] },
  ),
  getInstallerLocation: get(() => orEmpty(InstallerLocation))<[noTrans: string, jobId: Id]>(
    '/user/domvela/installer-location?notrans&jobid',
    guestsToo,
  ),
  sendSatisfactionRate: post(() => nothing)<[rate: SatisfactionRate]>(
    '/user/domvela/satisfaction-rate',
    {
      ...guestsToo,
      invalidatesTags: ['purchases'],
    },
  ),
};
