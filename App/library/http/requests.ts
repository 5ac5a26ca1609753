import type { CustomerAddress } from '@/types/address';
import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import type { CategoryData, CategoryNode, PravoCategoryQuery } from '@/types/category';
import type {
  OnlineOrder,
  OnlineOrderSummary,
  OrderCancellation,
  RepeatedOrder,
  ShipmentReceipt,
} from '@/types/order';
import type {
  DeliveryOrder,
  DeliveryOrderStatus,
  InstallerLocation,
  OfflineOrder,
  ReceiptLine,
  SatisfactionRate,
} from '@/types/receipt';
import type {
  ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  ReorderQuery,
} from '@/types/reorder';
import type {
  EstimateLine,
  RefundEstimate,
  ReturnMethod,
  ReturnOrder,
  ReturnPhoto,
  ReturnPhotoChange,
  ReturnPhotoUpload,
  ReturnReason,
  ReturnRequest,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';
import type {
  ProductRatingSummary,
  ReviewableProduct,
  ReviewDraft,
  ReviewFilter,
  ReviewLike,
  ReviewListPage,
  ReviewService,
  ReviewTag,
} from '@/types/review';
import type { StoreNewRetailData } from '@/types/store';
import type {
  BankAccount,
  BankOption,
  DealsType,
  NewBankAccount,
  OfflineDealStatus,
  RedeemableVoucher,
  RefundSubmission,
  VoucherDeal,
  VoucherDealsList,
} from '@/types/voucher';
import { get, post } from './define';

const signedIn = { token: true };
const guestsToo = { token: 'optional' } as const;
const reviews = { service: 'review', token: 'optional' } as const;
const ownReviews = { service: 'review', token: true } as const;
const returns = { service: 'returns' } as const;

/**
 * Every request of the app: the client's methods, the request handle of the screens and the sample
 * back end all take their paths from here.
 */
export const requests = {
  // Categories
  getCategoryTree: get<[], CategoryNode[]>('/category/tree'),
  getFavoriteCategory: get<[], unknown>('/category/favorite'),
  getCategoryPravo: post<[query: PravoCategoryQuery], CategoryData>('/category/brand'),

  // The cart
  getCart: get<[minicartId: string], Cart>('/cart/minicart/:minicart_id'),
  updateCart: post<[change: CartChange & { minicart_id: string }], Cart>('/cart/minicart/items'),
  deleteCartItems: post<[removal: CartRemoval & { minicart_id: string }], Cart>(
    '/cart/minicart/items/delete',
  ),
  deleteCart: post<[cart: { minicart_id: string }], null>('/cart/minicart/delete'),
  createCart: post<[cart: unknown], Cart>('/cart/minicart'),
  processCart: post<[cart: CartProcess], { payment_cart_id: string }>('/cart/process', signedIn),
  payCart: post<[cart: unknown], unknown>('/cart/payment', signedIn),

  // The store the shopper is in
  getStoreNewRetail: get<[storeCode: string], StoreNewRetailData>('/store/check-in/:store_code'),

  // Online orders
  getOrder: get<[orderNo: string, email: string, pageFrom?: string], OnlineOrder>(
    '/order/detail/:order_no?email&page_from',
  ),
  getOrders: get<[pageFrom?: string], OnlineOrderSummary[]>('/order/list?page_from', signedIn),
  searchOrders: get<[text: string], OnlineOrderSummary[]>('/order/search?keyword', signedIn),
  getOrderPage: get<
    [page: number, customerId: number | string],
    { rows: OnlineOrderSummary[]; count: number }
  >('/order/pages?page&customer_id', signedIn),
  confirmShipment: post<[receipt: ShipmentReceipt], null>('/order/shipment-status', guestsToo),
  repeatOrder: post<[order: RepeatedOrder], Cart>('/order/repeat', guestsToo),
  cancelOrder: post<[order: OrderCancellation], null>('/order/cancel', guestsToo),

  // Orders that moved to another store
  getReorderInvoice: post<[invoice: ReorderQuery], ReorderInvoice>('/order/moved/invoice'),
  confirmReorder: post<[choice: ReorderChoice], ReorderConfirmation>('/order/moved/choice'),
  createReorderCart: post<[invoice: ReorderQuery], { cart_id: string }>('/order/moved/cart'),

  // Purchases in a store
  getStorePurchases: get<[page: number], { rows: OfflineOrder[]; count: number }>(
    '/user/domvela/transaction-list?page',
    signedIn,
  ),
  getReceiptNumbers: get<[], string[]>('/user/domvela/receipt-list', guestsToo),
  getDigitalReceipt: get<[receiptNo: string], ReceiptLine[] | null>(
    '/user/domvela/digital-receipt?receipt_no',
    guestsToo,
  ),
  getDeliveries: get<[receiptNo: string], DeliveryOrder[] | null>(
    '/user/domvela/transaction-delivery-list?receipt_no',
    guestsToo,
  ),
  getInstallations: get<[receiptNo: string], DeliveryOrder[] | null>(
    '/user/domvela/transaction-installation-list?receipt_no',
    guestsToo,
  ),
  getDeliveryStatus: get<[noTrans: string, jobId: string, siteId: string], DeliveryOrderStatus>(
    '/user/domvela/delivery-status?notrans&jobid&siteid',
    guestsToo,
  ),
  getInstallationStatus: get<[noTrans: string, jobId: string], DeliveryOrderStatus>(
    '/user/domvela/installation-status?notrans&jobid',
    guestsToo,
  ),
  getInstallerLocation: get<[noTrans: string, jobId: string], InstallerLocation>(
    '/user/domvela/installer-location?notrans&jobid',
    guestsToo,
  ),
  sendSatisfactionRate: post<[rate: SatisfactionRate], null>(
    '/user/domvela/satisfaction-rate',
    guestsToo,
  ),

  // Returns; an order number with its e-mail stands for the sign-in
  getReturnOrder: get<[orderNo: string, email: string], ReturnOrder>(
    '/refund/order/:order_no?email',
    returns,
  ),
  getReturnAddresses: post<[customer: { customer_token: string }], CustomerAddress[]>(
    '/refund/addresses',
    returns,
  ),
  getReturnReasons: get<[], ReturnReason[]>('/refund/reasons', returns),
  getReturnMethods: get<[], ReturnMethod[]>('/refund/methods', returns),
  uploadReturnPhoto: post<[photo: ReturnPhoto], ReturnPhotoUpload>('/refund/photo', returns),
  estimateReturn: post<[items: EstimateLine[]], RefundEstimate[]>('/refund/estimate', returns),
  submitReturn: post<[request: ReturnRequest], ReturnResult[]>('/refund/request', returns),
  getReturnStatus: get<[orderNo: string, email: string], { return_refund: ReturnStatus[] }>(
    '/refund/status/:order_no?email',
    returns,
  ),
  changeReturnPhotos: post<[change: ReturnPhotoChange], null>('/refund/photo/change', returns),

  // Reviews
  getProductReviews: get<
    [urlKey: string, offset?: number, filter?: ReviewFilter],
    ProductRatingSummary
  >('/product/reviews?url_key&offset&filter', reviews),
  likeReview: post<[like: ReviewLike], ReviewLike>('/product/like', ownReviews),
  getReviewCount: get<[], { review_product_not_reviewed: number }>('/customer/count', ownReviews),
  getPurchasesToReview: get<[reviewed: 0 | 1, limit: number, offset: number], ReviewListPage>(
    '/customer/products?reviewed&limit&offset',
    ownReviews,
  ),
  getServicesToReview: get<[reviewed: 0 | 1, limit: number, offset: number], ReviewListPage>(
    '/customer/services?reviewed&limit&offset',
    ownReviews,
  ),
  getPurchaseReview: get<[invoice: string, sku: string], ReviewableProduct>(
    '/customer/purchase?invoice&sku',
    ownReviews,
  ),
  getReviewTags: get<[type: 1 | 2], ReviewTag[]>('/tags?type', reviews),
  sendProductReview: post<[review: ReviewDraft & { reviewed: 0 | 1 }], null>(
    '/product/review',
    ownReviews,
  ),
  sendServiceReview: post<[review: ReviewService], null>('/service/review', ownReviews),
  uploadReviewPhoto: post<[photo: { image: string }], { imageUrl: string }>('/photo', ownReviews),
  deleteReviewPhoto: post<[photos: { images: string[]; index: number }], { images: string[] }>(
    '/photo/delete',
    ownReviews,
  ),

  // Refund accounts, vouchers for points, and deals
  getBankAccounts: get<[], BankAccount[]>('/voucher/bank-accounts', signedIn),
  getBanks: get<[], BankOption[]>('/voucher/banks'),
  sendRefundOtp: post<[customer: { phone: string }], null>('/voucher/refund-otp', signedIn),
  cashOutVoucher: post<
    [refund: RefundSubmission & { isDcVoucher: boolean }],
    { refund_no: string }
  >('/voucher/cash-out', signedIn),
  addBankAccount: post<[account: NewBankAccount], BankAccount>('/voucher/bank-account', signedIn),
  getRedeemableVouchers: get<[], RedeemableVoucher[]>('/voucher/redeemable', signedIn),
  getVoucherDeals: get<[page: number], VoucherDealsList>('/voucher/deals?page'),
  getVoucherDeal: get<[id: number], VoucherDeal>('/voucher/deals/:voucher_deals_id'),
  claimVoucherDeal: post<[claim: { voucher_deals_id: number; type: DealsType }], null>(
    '/voucher/deals/claim',
    signedIn,
  ),
  getDealUsage: get<[voucherCode: string], OfflineDealStatus>(
    '/voucher/deal-usage?voucher_code',
    signedIn,
  ),
};
