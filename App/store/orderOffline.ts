import type { Id } from '@/types/readers';
import type {
  DeliveryOrder,
  DeliveryOrderStatus,
  InstallerLocation,
  OfflineOrder,
  ReceiptLine,
  SatisfactionRate,
} from '@/types/receipt';
import { requestStatusFields } from './requestStatusFields';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

const digitalReceipt = requestStatusFields('DigitalReceipt');
const deliveryList = requestStatusFields('DeliveryList');
const installationList = requestStatusFields('InstallationList');
const deliveryStatus = requestStatusFields('DeliveryStatus');
const installationStatus = requestStatusFields('InstallationStatus');
const receiptList = requestStatusFields('ReceiptList');
const satisfactionRate = requestStatusFields('SetSatisfactionRate');
const installerLocation = requestStatusFields('InstallerLocation');

const noPurchases = { orderOfflineList: null, orderOfflineCount: null, orderOfflineListErr: null };

const orderOffline = storeRecord(
  {
    /** One page of the member's purchases; the count is that of all pages. */
    fetching: false,
    success: false,
    orderOfflineList: null as OfflineOrder[] | null,
    orderOfflineCount: null as number | null,
    orderOfflineListErr: null as string | null,

    ...digitalReceipt.idle,
    digitalReceipt: null as ReceiptLine[] | null,
    ...deliveryList.idle,
    deliveryList: null as DeliveryOrder[] | null,
    ...installationList.idle,
    installationList: null as DeliveryOrder[] | null,
    ...deliveryStatus.idle,
    deliveryStatus: null as DeliveryOrderStatus | null,
    ...installationStatus.idle,
    installationStatus: null as DeliveryOrderStatus | null,
    ...receiptList.idle,
    receiptList: null as string[] | null,
    ...satisfactionRate.idle,
    ...installerLocation.idle,
    installerLocation: null as InstallerLocation | null,
  },
  (define) => ({
    digitalReceiptRequest: define((receiptNo: string) => ({ receiptNo }), {
      ...digitalReceipt.requested,
      digitalReceipt: null,
    }),
    digitalReceiptSuccess: define(withData<ReceiptLine[] | null>, (_, { data }) => ({
      ...digitalReceipt.succeeded,
      digitalReceipt: data,
    })),
    digitalReceiptFailure: define(withErr, digitalReceipt.failed),
    digitalReceiptInit: define(noFields, { ...digitalReceipt.idle, digitalReceipt: null }),

    deliveryListRequest: define((receiptNo: string) => ({ receiptNo }), {
      ...deliveryList.requested,
      deliveryList: null,
    }),
    deliveryListSuccess: define(withData<DeliveryOrder[] | null>, (_, { data }) => ({
      ...deliveryList.succeeded,
      deliveryList: data,
    })),
    deliveryListFailure: define(withErr, deliveryList.failed),
    deliveryListInit: define(noFields, { ...deliveryList.idle, deliveryList: null }),

    installationListRequest: define((receiptNo: string) => ({ receiptNo }), {
      ...installationList.requested,
      installationList: null,
    }),
    installationListSuccess: define(withData<DeliveryOrder[] | null>, (_, { data }) => ({
      ...installationList.succeeded,
      installationList: data,
    })),
    installationListFailure: define(withErr, installationList.failed),
    installationListInit: define(noFields, { ...installationList.idle, installationList: null }),

    deliveryStatusRequest: define(
      (noTrans: string, jobId: Id, siteId: Id) => ({ noTrans, jobId, siteId }),
      { ...deliveryStatus.requested, deliveryStatus: null },
    ),
    deliveryStatusSuccess: define(withData<DeliveryOrderStatus | null>, (_, { data }) => ({
      ...deliveryStatus.succeeded,
      deliveryStatus: data,
    })),
    deliveryStatusFailure: define(withErr, deliveryStatus.failed),
    deliveryStatusInit: define(noFields, { ...deliveryStatus.idle, deliveryStatus: null }),

    installationStatusRequest: define((noTrans: string, jobId: Id) => ({ noTrans, jobId }), {
      ...installationStatus.requested,
      installationStatus: null,
    }),
    installationStatusSuccess: define(withData<DeliveryOrderStatus | null>, (_, { data }) => ({
      ...installationStatus.succeeded,
      installationStatus: data,
    })),
    installationStatusFailure: define(withErr, installationStatus.failed),
    installationStatusInit: define(noFields, {
      ...installationStatus.idle,
      installationStatus: null,
    }),

    receiptListRequest: define(noFields, { ...receiptList.requested, receiptList: null }),
    receiptListSuccess: define(withData<string[]>, (_, { data }) => ({
      ...receiptList.succeeded,
      receiptList: data,
    })),
    receiptListFailure: define(withErr, receiptList.failed),
    receiptListInit: define(noFields, { ...receiptList.idle, receiptList: null }),

    setSatisfactionRateRequest: define(withCallback<SatisfactionRate>, satisfactionRate.requested),
    setSatisfactionRateSuccess: define(noFields, satisfactionRate.succeeded),
    setSatisfactionRateFailure: define(withErr, satisfactionRate.failed),

    // The last known position stays on the map while the next one is requested.
    installerLocationRequest: define(
      (noTrans: string, jobId: Id) => ({ noTrans, jobId }),
      installerLocation.requested,
    ),
    installerLocationSuccess: define(withData<InstallerLocation>, (_, { data }) => ({
      ...installerLocation.succeeded,
      installerLocation: data,
    })),
    installerLocationFailure: define(withErr, installerLocation.failed),
    installerLocationInit: define(noFields, { ...installerLocation.idle, installerLocation: null }),

    // Offered to code added by a build: the app itself uses none of these.
    orderOfflineServer: define((orderId?: string, email?: string) => ({ orderId, email })),
    orderOfflineListRequest: define((page: number) => ({ page }), {
      fetching: true,
      success: false,
      ...noPurchases,
    }),
    orderOfflineListSuccess: define(
      (payload: OfflineOrder[], count: number) => ({ payload, count }),
      (_, { payload, count }) => ({
        fetching: false,
        success: true,
        orderOfflineList: payload,
        orderOfflineCount: count,
        orderOfflineListErr: null,
      }),
    ),
    orderOfflineListFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      success: false,
      ...noPurchases,
      orderOfflineListErr: err,
    })),
    orderOfflineInit: define(noFields, { fetching: false, success: false, ...noPurchases }),
    orderOfflineInitHideDiv: define(noFields, { fetching: false, success: false }),

    setSatisfactionRateInit: define(noFields, satisfactionRate.idle),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: OrderOfflineTypes } = orderOffline;
export default orderOffline.creators;
