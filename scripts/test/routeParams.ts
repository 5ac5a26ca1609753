import AppConfig from '@/config/AppConfig';
import type { StackParams } from '@/navigation/params';
import { sampleOrders } from '../../backend/samples/orders';
import { sampleReturns } from '../../backend/samples/returns';
import { sampleDeals, sampleWallets } from '../../backend/samples/vouchers';

const path = 'kayura-alva-sofa-3-dudukan.html';
const order = { order_id: 'UVR260001', email: 'rina@example.test' };

/** The parameters of routes that show nothing without them, from the sample data. */
export function routeParams(now: Date): Partial<StackParams> {
  const deals = sampleDeals(now);
  const wallet = Object.values(sampleWallets(now, deals))[0];
  const returns = Object.values(sampleReturns(now, sampleOrders(now).UVR260019));
  return {
    ProductCataloguePage: { itemDetail: { data: { url_key: 'furniture/sofa.html' } } },
    AlgoliaProductCataloguePage: { path: 'sofa' },
    ProductDetailPage: { itemData: { url_key: path } },
    OrderStatusDetail: { orderData: order },
    ReturnRefundPage: { itemDetail: { data: { order_no: 'UVR260009', email: order.email } } },
    ReturnRefundStatusPage: { orderData: { ...order, order_id: 'UVR260019' } },
    EditRefundStatusImagePage: { data: returns[0] },
    ConfirmationReorder: { itemData: { invoiceId: 'INV2600141', email: order.email } },
    EReceiptPage: { receiptNo: 'R2600101' },
    TabViewOrderOfflineDetailList: { receiptNo: 'R2600101' },
    OrderOfflineDeliveryStatus: { noTrans: 'DO26001011' },
    OrderOfflineInstallationStatus: { noTrans: 'IN26001011' },
    CustomerReviewPage: { notrans: 'R2600103', deliveryDate: '2026-01-05' },
    PaymentPage: { payment_cart_id: '1' },
    CategoryService: { dataCategory: 'CategoryCnC' },
    VoucherDetail: { voucher: wallet?.store[0] },
    OfflineDealsDetailPage: { voucher: wallet?.store[3] },
    OnlineVoucherDetailPage: { voucher: wallet?.online[0] },
    RefundVoucherPage: { data: wallet?.online[0] },
    VoucherDealsDetailPage: { voucherData: deals[801] },
    ProductDetailPageStore: {
      itemData: { url_key: path, variants: [{ sku: '10002301', prices: [] }] },
    },
    ScanQrcode: { fromPDP: { itemData: { url_key: path } } },
    StaticPage: { itemDetail: { data: { url_key: AppConfig.urlTnc } } },
    WebViewPage: { pageData: { formURL: AppConfig.urlTnc, title: 'Syarat' } },
    FaqPage: { title: 'Pengiriman', content: '<p><b>Berapa lama?</b></p><ol><li>2 hari</li></ol>' },
    ZimoStatic: { itemDetail: { data: { url_key: 'akhir-tahun' } } },
    PromoPage: { itemDetail: { data: { url_key: 'flash-sale' } } },
  };
}
