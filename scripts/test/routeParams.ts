import type { StackParams } from '@/navigation/params';

const path = 'kayura-alva-sofa-3-dudukan.html';
const order = { order_id: 'UVR260001', email: 'rina@example.test' };

/** What routes are opened with where they show nothing without it; all of it is in the sample data. */
export const routeParams: Partial<StackParams> = {
  ProductCataloguePage: { itemDetail: { data: { url_key: 'furniture/sofa.html' } } },
  AlgoliaProductCataloguePage: { path: 'sofa' },
  ProductDetailPage: { itemData: { url_key: path } },
  OrderStatusDetail: { orderData: order },
  ReturnRefundPage: { itemDetail: { data: { order_no: 'UVR260009', email: order.email } } },
  ReturnRefundStatusPage: { orderData: order },
  ConfirmationReorder: { itemData: { invoiceId: 'INV2600141', email: order.email } },
  EReceiptPage: { receiptNo: 'R2600101' },
  TabViewOrderOfflineDetailList: { receiptNo: 'R2600101' },
  OrderOfflineDeliveryStatus: { noTrans: 'DO26001011' },
  OrderOfflineInstallationStatus: { noTrans: 'IN26001011' },
  CustomerReviewPage: { notrans: 'R2600103', deliveryDate: '2026-01-05' },
  PaymentPage: { payment_cart_id: '1' },
  CategoryService: { dataCategory: 'CategoryCnC' },
  PromoPage: { itemDetail: { data: { url_key: 'flash-sale' } } },
};
