import type { OnlineOrder } from '@/types/order';
import type { ReorderInvoice } from '@/types/reorder';
import type { ProductRatingSummary, ProductReview, ReviewTask } from '@/types/review';
import type { VoucherDeal } from '@/types/voucher';
import { row } from '../../scripts/test/records';
import * as orderOnline from './external/orderOnline';
import * as order from './order';
import * as receipts from './orderOffline';
import * as savedReceipts from './orderOfflineNonMember';
import * as reorder from './reorder';
import * as returnRefund from './returnRefund';
import * as reviewHandler from './reviewHandler';
import * as reviews from './reviewRating';
import * as voucher from './voucher';

const detail = { order_no: 'UVR1' } as OnlineOrder;
const invoice = { order_no: 'UVR1' } as ReorderInvoice;
const movedOrder = {
  invoiceNo: 'INV1',
  data: invoice,
  successConfirmation: true,
  confirmationData: { new_order_no: 'UVR2' },
  cartData: { cart_id: 'pay-1' },
};
const deal = { voucher_deals_id: 1 } as VoucherDeal;
const reminder = { storeName: 'Puri Indah' } as ReviewTask;
const receipt = (receiptNo: string, deliveryOrder: number) => ({ receiptNo, deliveryOrder });

const review = (review_product_id: number, like_count: number | string = 3) =>
  ({ review_product_id, like_count, is_customer_liked: false }) as ProductReview;
const page = (urlKey: string, ...list: ProductReview[]) =>
  ({ urlKey, reviews: list, total: list.length }) as ProductRatingSummary;
const fiveReviews = page('sofa', review(1), review(2), review(3), review(4), review(5, '0'));
const withFifth = (like_count: number, is_customer_liked: boolean) => ({
  ...fiveReviews,
  reviews: [...fiveReviews.reviews.slice(0, 4), { ...review(5), like_count, is_customer_liked }],
});

test.each([
  row(
    'a failed request for an order removes the old order from the record `order`',
    order,
    { fetching: true, data: detail },
    order.default.orderFailure('Tidak ada'),
    { fetching: false, data: null, err: 'Tidak ada' },
  ),
  row(
    'a failed request for an order removes the old order from the record `orderOnline`, too',
    orderOnline,
    { fetching: true, data: detail },
    order.default.orderFailure('Tidak ada'),
    { fetching: false, data: null, err: 'Tidak ada' },
  ),
  row(
    'the outcome of a confirmation of receipt is kept until the order is loaded again',
    order,
    { data: detail, orderStatusUpdate: 'Success', success: true },
    order.default.orderRequest('UVR1', 'a@b.example'),
    { loadingId: 'UVR1', fetching: true, success: false, orderStatusUpdate: null },
  ),
  row(
    'closing the list of orders keeps the search',
    order,
    { orderList: [], orderSearched: [], orderStatusUpdate: 'Success', data: detail },
    order.default.orderInit(),
    { orderList: null, data: null },
  ),
  row(
    'another moved order starts without the choices of the last one',
    reorder,
    { ...movedOrder, err: 'Gagal' },
    reorder.default.reorderInvoiceRequest({ invoice_no: 'INV2', email: '' }),
    {
      fetching: true,
      invoiceNo: 'INV2',
      data: null,
      successConfirmation: false,
      confirmationData: null,
      cartData: null,
    },
  ),
  row(
    'the same moved order keeps its choices while it is loaded again',
    reorder,
    movedOrder,
    reorder.default.reorderInvoiceRequest({ invoice_no: 'INV1', email: '' }),
    { fetching: true },
  ),
  row(
    'the outcome of a choice for another invoice is ignored',
    reorder,
    { ...movedOrder, fetching: true },
    reorder.default.confirmationSuccess({ new_order_no: 'UVR9' }, 'INV2'),
    {},
  ),
  row(
    "the installer's last position stays on the map during the next request",
    receipts,
    { installerLocation: { lat: 1, lon: 2 }, successInstallerLocation: true },
    receipts.default.installerLocationRequest('IN1', 'J1'),
    { fetchingInstallerLocation: true, successInstallerLocation: false },
  ),
  row(
    "a receipt's look-up starts without the deliveries of the last one",
    receipts,
    { deliveryList: [], installationList: [] },
    receipts.default.deliveryListRequest('R1'),
    { fetchingDeliveryList: true, deliveryList: null },
  ),
  row(
    'a known receipt moves to the front, and others with as many deliveries stay',
    savedReceipts,
    { orderList: [receipt('B', 2), receipt('A', 2), receipt('A', 3)] },
    savedReceipts.default.addNewOrder(receipt('A', 2)),
    { orderList: [receipt('A', 2), receipt('B', 2), receipt('A', 3)] },
  ),
  row(
    'of a receipt that is listed with two numbers of deliveries, only the given entry is removed',
    savedReceipts,
    { orderList: [receipt('A', 2), receipt('A', 3)] },
    savedReceipts.default.removeOrder(receipt('A', 3)),
    { orderList: [receipt('A', 2)] },
  ),
  row(
    'an order without return requests has no list of them',
    returnRefund,
    { fetchingStatusReturn: true },
    returnRefund.default.userStatusReturnSuccess({ return_refund: [] }),
    { fetchingStatusReturn: false, statusReturn: null },
  ),
  row(
    "a filter leaves the product page's own reviews alone",
    reviews,
    { pdpBodyData: { urlKey: 'sofa', reviews: fiveReviews.reviews, total: 5 } },
    reviews.default.fetchReviewRatingSuccess(page('sofa', review(2))),
    { data: page('sofa', review(2)), sortData: page('sofa', review(2)) },
  ),
  row(
    'a like beyond the third review changes only the full list',
    reviews,
    { data: fiveReviews, sortData: fiveReviews },
    reviews.default.likeReviewSuccess({ review_product_id: '5', action: 'like' }),
    { likeData: { review_product_id: '5', action: 'like' }, sortData: withFifth(1, true) },
  ),
  row(
    'likes never fall below zero',
    reviews,
    { data: fiveReviews, sortData: fiveReviews },
    reviews.default.likeReviewSuccess({ review_product_id: 5, action: 'unlike' }),
    { likeData: { review_product_id: 5, action: 'unlike' }, sortData: withFifth(0, false) },
  ),
  row(
    'a new form starts without photos, the reminder stays',
    reviewHandler,
    { images: ['a.jpg'], reviewModalData: reminder },
    reviewHandler.default.initStates(),
    { images: [] },
  ),
  row(
    'a further page of deals changes only the number of pages',
    voucher,
    { fetchingVoucherDeals: true },
    voucher.default.paginationVoucherDealsListSuccess({ deals_data: [deal], max_page: 3 }),
    { fetchingVoucherDeals: false, dealsMaxPage: 3 },
  ),
  row(
    'the next customer of the phone sees no vouchers of the last one',
    voucher,
    { voucherDeals: [deal], createRefund: { refund_no: 'RF1' }, otp: 'success' },
    { type: 'AUTH_LOGOUT_SUCCESS' },
    voucher.INITIAL_STATE,
  ),
])('%s', (_title, check) => check());
