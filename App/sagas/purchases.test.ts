import type { UnknownAction } from 'redux';
import { send } from '@/http/send';
import { keepToken } from '@/http/token';
import { storage } from '@/platform/storage';
import { PAID_OUT } from '@/shop/refund';
import { requests } from '@/shop/requests';
import CartActions from '@/store/cart';
import OrderActions from '@/store/order';
import ReceiptActions from '@/store/orderOffline';
import ReorderActions from '@/store/reorder';
import ReturnHandlerActions from '@/store/returnHandler';
import ReturnActions from '@/store/returnRefund';
import ReviewActions from '@/store/reviewRating';
import type { Callback } from '@/store/storeRecord';
import VoucherActions from '@/store/voucher';
import type { ProductRatingSummary, ProductReview } from '@/types/review';
import type { VoucherDealsList } from '@/types/voucher';
import { SAMPLE_PASSWORD } from '../../backend/samples/customers';
import { createTestStore } from '../../scripts/test/appStore';

const { backend, store, ask } = createTestStore();
const EMAIL = 'rina@example.test';

const loadOrder = (no: string, email = EMAIL) =>
  ask(OrderActions.orderRequest(no, email), ({ order }) => !order.fetching && order.data);

beforeEach(async () => {
  await backend.reset();
  await backend.patch({ sessions: { token: 1001 } });
  await keepToken('token');
});

test('a confirmed shipment is received, waits for a review and can be returned', async () => {
  const { shipment } = await loadOrder('UVR260006');
  const pickedShipment = shipment.find(({ shipment_status }) => shipment_status === 'picked');
  const sku = pickedShipment?.details[0]?.sku ?? '';
  const loadReviewCount = () =>
    ask(
      ReviewActions.fetchReviewRatingCountRequest(),
      ({ reviewRating }) => reviewRating.countData,
    );
  const before = await loadReviewCount();

  await ask(
    OrderActions.orderStatusUpdateRequest({
      shipment_id: pickedShipment?.shipment_tracking?.shipment_id ?? 0,
      shipment_status: 'received',
      invoice_no: pickedShipment?.invoice_no ?? '',
    }),
    ({ order }) => order.orderStatusUpdate,
  );

  const receivedOrder = await loadOrder('UVR260006');
  expect(receivedOrder.shipment[0]).toMatchObject({ shipment_status: 'received' });
  expect(receivedOrder.review_status).toBe(1);
  expect((await loadReviewCount()).review_product_not_reviewed).toBe(
    before.review_product_not_reviewed + 1,
  );
  const returnableOrder = await ask(
    ReturnActions.orderDataRequest('UVR260006', EMAIL),
    ({ returnRefund }) => returnRefund.data,
  );
  expect(returnableOrder.invoices[0]).toMatchObject({
    shipment_status: 'received',
    items: [{ sku }],
  });
});

test('a repeated order is in the cart', async () => {
  const { details } = (await loadOrder('UVR260011')).shipment[0] ?? { details: [] };
  const cart = await ask(
    OrderActions.orderRecreateRequest({
      reserved_order_no: 'UVR260011',
      minicart_id: '',
      device: 'mobile',
      store_code: '',
    }),
    (state) => state.cart.data,
  );
  expect(cart.items.map(({ sku }) => sku)).toEqual(details.map(({ sku }) => sku));
  store.dispatch(CartActions.cartInit());
});

test('a moved order is collected at the other store under its new number', async () => {
  const invoice_no = (await loadOrder('UVR260014')).shipment[0]?.invoice_no ?? '';
  const query = { invoice_no, email: EMAIL };
  await ask(ReorderActions.reorderInvoiceRequest(query), ({ reorder }) => reorder.data);
  const { new_order_no } = await ask(
    ReorderActions.confirmationRequest({ ...query, action: 'pickup' }),
    ({ reorder }) => reorder.confirmationData,
  );
  expect(await loadOrder(new_order_no ?? '')).toMatchObject({
    shipment: [{ shipment_status: 'ready_to_pickup' }],
  });
  const refusal = await ask(
    ReorderActions.confirmationRequest({ ...query, action: 'refund' }),
    ({ reorder }) => reorder.err,
  );
  expect(refusal).toBe('Pesanan ini sudah dikonfirmasi');
});

test('a change of the e-mail address takes no order away from its customer', async () => {
  const email = 'rina.baru@example.test';
  const { order_no, shipment } = await loadOrder('UVR260014', email);
  const query = { invoice_no: shipment[0]?.invoice_no ?? '', email };
  expect(
    await ask(ReorderActions.reorderInvoiceRequest(query), ({ reorder }) => reorder.data),
  ).toMatchObject({ order_no });
});

test('after a lost answer, the app finds out whether a change of an order was made', async () => {
  const outcomeOf = <Answer>(request: (callback: Callback<Answer>) => UnknownAction) =>
    new Promise((resolve) => {
      store.dispatch(request((failure, answer) => resolve(failure ?? answer)));
    });

  const receivedInvoice = (await loadOrder('UVR260006')).shipment[0]?.invoice_no ?? '';
  await backend.lose('/api/domvela/order/shipment-status');
  const receipt = { invoice_no: receivedInvoice, shipment_status: 'received' } as const;
  expect(await outcomeOf((end) => OrderActions.orderStatusUpdateRequest(receipt, end))).toBeNull();

  await storage.removeItem('minicart_id');
  await loadOrder('UVR260011');
  await backend.lose('/api/domvela/order/repeat');
  const repeatedOrder = { reserved_order_no: 'UVR260011', minicart_id: '' };
  expect(
    await outcomeOf<unknown>((end) => OrderActions.orderRecreateRequest(repeatedOrder, end)),
  ).toBeNull();
  const { carts } = await backend.data();
  expect(carts[String(await storage.getItem('minicart_id'))]?.items).toHaveLength(1);

  const invoice_no = (await loadOrder('UVR260014')).shipment[0]?.invoice_no ?? '';
  const query = { invoice_no, email: EMAIL };
  await ask(ReorderActions.reorderInvoiceRequest(query), ({ reorder }) => reorder.data);
  await backend.lose('/api/domvela/order/moved/choice');
  expect(
    await outcomeOf<unknown>((end) =>
      ReorderActions.confirmationRequest({ ...query, action: 'pickup' }, end),
    ),
  ).toEqual({ new_order_no: expect.stringMatching(/^UVR27/) });
});

test('an unknown receipt has neither a list of deliveries nor one of installations', async () => {
  const lists = async (receiptNo: string) => {
    store.dispatch(ReceiptActions.deliveryListRequest(receiptNo));
    const { deliveryList, installationList } = await ask(
      ReceiptActions.installationListRequest(receiptNo),
      ({ orderOffline }) =>
        !orderOffline.fetchingDeliveryList &&
        !orderOffline.fetchingInstallationList &&
        orderOffline,
    );
    return [deliveryList?.length, installationList?.length];
  };
  expect(await lists('R2600101')).toEqual([2, 1]);
  expect(await lists('R9')).toEqual([undefined, undefined]);
});

test('a return has its number, even when the answer is lost', async () => {
  const { shipment = [] } = (await backend.data()).orders.UVR260009 ?? {};
  const details = shipment[0]?.details.map((each) => ({ ...each, qty_ordered: 2 }));
  await backend.patch({ orders: { UVR260009: { shipment: [{ ...shipment[0], details }] } } });
  const { invoices } = await ask(
    ReturnActions.orderDataRequest('UVR260009', EMAIL),
    ({ returnRefund: { fetching, data } }) => !fetching && data,
  );
  const [invoice] = invoices;
  const [item] = invoice?.items ?? [];
  if (!invoice || !item) throw new Error('Nothing to return');
  const entry = {
    invoiceNo: invoice.invoice_no,
    deliveryMethod: invoice.delivery_method,
    shipmentStatus: invoice.shipment_status,
  };
  const request = ReturnActions.submitReturnRefundRequest({
    orderNo: 'UVR260009',
    customerEmail: EMAIL,
    newAddress: null,
    detail: [
      {
        ...entry,
        shippingAmount: 0,
        handlingFee: 0,
        totalRefund: 0,
        newData: [
          {
            itemData: { ...item, ...entry, orderDate: '', qty: 1 },
            qty: 1,
            reason: { reasonId: 1, note: '' },
            images: [{ priority: 1, image_key: 'a', image_url_temporary: 'a.jpg' }],
            questions: [],
            reasonType: 'return_refund',
          },
        ],
      },
    ],
  });

  await backend.lose('/returns/wapi-backend/refund/request');
  const [result] = await ask(request, ({ returnRefund }) => returnRefund.result);
  expect(result?.item.sku).toBe(item.sku);
  const [status] = await ask(
    ReturnActions.userStatusReturnRequest('UVR260009', EMAIL),
    ({ returnRefund }) => returnRefund.statusReturn,
  );
  expect(status).toMatchObject({
    refund_no: result?.refund_no,
    status: 'new',
    item: { name: item.name, images: [{ priority: 1, image_url: 'a.jpg' }] },
  });
});

test('a photo keeps its place in a return, though the answer does not name it', async () => {
  const output = { image_key: 'a', image_url: 'a.jpg' };
  await backend.rule({ path: '/returns/wapi-backend/refund/photo', body: { data: { output } } });
  const uploadedPhoto = await ask(
    ReturnHandlerActions.setImageForUpload({ id: '11-501', image: '' }),
    ({ returnHandler }) => returnHandler.images,
  );
  expect(uploadedPhoto).toEqual({ id: '11-501', output });
});

test('a like raises the count of its review, also the next time that is loaded', async () => {
  const { url_key = '' } = Object.values((await backend.data()).reviews)[0] ?? {};
  const loadFirstReview = async () => {
    const { reviews } = await ask(
      ReviewActions.fetchReviewRatingRequest(url_key),
      ({ reviewRating }) => reviewRating.data,
    );
    return reviews[0] as ProductReview;
  };
  const { review_product_id, like_count } = await loadFirstReview();
  await ask(
    ReviewActions.likeReviewRequest({ review_product_id, action: 'like' }),
    ({ reviewRating }) => reviewRating.likeData,
  );
  const likedReview = await loadFirstReview();
  expect(Number(likedReview.like_count)).toBe(Number(like_count) + 1);
  expect(likedReview.is_customer_liked).toBe(true);
});

test('a reviewed purchase moves from the list of those to review to that of the reviewed ones', async () => {
  const list = (reviewed: 0 | 1) =>
    ask(
      ReviewActions.fetchProductReviewRequest(reviewed, 10, 0),
      ({ reviewRating }) => reviewRating.dataReviewPage,
    );
  const [product] = (await list(0)).reviews[0]?.review_products ?? [];
  if (!product) throw new Error('Nothing to review');
  const { invoice_no, sku } = product;
  await ask(
    ReviewActions.insertReviewProductRequest(
      { invoice_no, sku, rating: 5, description: 'Bagus', review_tags: [], review_images: [] },
      0,
    ),
    ({ reviewRating }) => reviewRating.successInsert,
  );
  const purchases = async (reviewed: 0 | 1) =>
    (await list(reviewed)).reviews
      .flatMap(({ review_products }) => review_products)
      .map((each) => `${each.invoice_no} ${each.sku}`);
  expect(await purchases(0)).not.toContain(`${invoice_no} ${sku}`);
  expect(await purchases(1)).toContain(`${invoice_no} ${sku}`);
});

test('a review whose answer is lost is sent once: it can still be changed', async () => {
  const { data } = await send(requests.getPurchasesToReview, 0, 10, 0);
  const { invoice_no = '', sku = '' } = data?.data?.reviews[0]?.review_products[0] ?? {};
  const review = {
    invoice_no,
    sku,
    rating: 4,
    description: 'Kokoh.\n\nBagus',
    review_tags: [],
    review_images: [],
  };
  const tidiedReview = { ...review, description: 'Kokoh. Bagus' };
  const path = '/reviews/wapi-review/customer/purchase';
  await backend.rule({ path, body: { error: null, data: tidiedReview } });
  await backend.lose('/reviews/wapi-review/product/review');
  await ask(
    ReviewActions.insertReviewProductRequest(review, 0),
    ({ reviewRating }) => reviewRating.successInsert,
  );
  await backend.clearRules();
  const response = await send(requests.getPurchaseReview, invoice_no, sku);
  expect(response.data?.data).toMatchObject({ rating: 4, is_editable: 1 });
});

test('a claimed deal is in the wallet and its quota is smaller', async () => {
  const load = () =>
    ask(VoucherActions.voucherDealsDetailRequest(801), ({ voucher }) =>
      voucher.successVoucherDealsDetail ? voucher.voucherDealsDetail : null,
    );
  const before = await load();
  await ask(
    VoucherActions.claimDealsRequest(801, 'offline'),
    ({ voucher }) => voucher.successClaimDeals,
  );
  expect((await load()).claimed_offline_quota).toBe(before.claimed_offline_quota + 1);
  const { wallets } = await backend.data();
  expect(wallets[1001]?.store[0]?.deals_data?.voucher_deals_id).toBe(801);
  const refusal = await ask(
    VoucherActions.claimDealsRequest(801, 'offline'),
    ({ voucher }) => voucher.errClaimDeals,
  );
  expect(refusal).toBe('Anda sudah mengklaim voucher ini');
});

test.each([
  ['has no wallet yet', 404, 802],
  ['is refused a wallet for not being a member', 200, 806],
])(
  'whoever %s can claim a first voucher, and hears where to look after a lost answer',
  async (_, status, nextDeal) => {
    const body = { error: 'Voucher tidak ditemukan' };
    await backend.rule({ path: '/api/domvela/membership/vouchers', status, body });
    const claim = (id: number) =>
      ask(
        VoucherActions.claimDealsRequest(id, 'offline'),
        ({ voucher }) => !voucher.fetchingClaimDeals && voucher,
      );
    expect(await claim(801)).toMatchObject({ successClaimDeals: true, errClaimDeals: null });
    await backend.lose('/api/domvela/voucher/deals/claim');
    expect((await claim(nextDeal)).errClaimDeals).toMatch('periksa voucher Anda');
  },
);

test('a refund voucher is paid out once, even when the answer is lost, and only with the password', async () => {
  const [account] = await ask(
    VoucherActions.userBankAccountRequest(),
    ({ voucher }) => !voucher.fetchingBankAccount && voucher.bankAccount,
  );
  const cashOut = (password: string) =>
    ask(
      VoucherActions.submitRefundRequest({
        voucherCode: 'RFD-7K2M',
        password,
        termsFlag: true,
        accountName: account?.account_name ?? '',
        accountNumber: account?.account_number ?? '',
        accountId: account?.customer_rekening_id ?? 0,
        phone: account?.phone ?? '',
        email: EMAIL,
      }),
      ({ voucher: { fetchingCreateRefund, errCreateRefund, createRefund } }) =>
        !fetchingCreateRefund && (errCreateRefund ?? createRefund),
    );
  expect(await cashOut('salah')).toBe('Kata sandi yang Anda masukkan salah');
  await backend.lose('/api/domvela/voucher/cash-out');
  expect(await cashOut(SAMPLE_PASSWORD)).toBe(PAID_OUT);
  expect(await cashOut(SAMPLE_PASSWORD)).toBe('Voucher ini tidak dapat dicairkan');
  const { body } = (await backend.requests()).findLast(({ method }) => method === 'POST') ?? {};
  expect(body).toMatchObject({ data: { voucherCode: 'RFD-7K2M', email: EMAIL } });
});

test('the screen gets further pages, and hears when one can’t be loaded', async () => {
  const deals = (page: number) =>
    new Promise<VoucherDealsList | null>((resolve) => {
      store.dispatch(VoucherActions.voucherDealsListRequest(page, (_, data) => resolve(data)));
    });
  const reviews = () =>
    new Promise<ProductRatingSummary | null>((resolve) => {
      store.dispatch(
        ReviewActions.reviewRatingPagination('sofa', 10, '', (_, data) => resolve(data)),
      );
    });
  expect((await deals(2))?.deals_data).not.toHaveLength(0);
  expect(store.getState().voucher).toMatchObject({ voucherDeals: [], dealsMaxPage: 3 });
  expect(await reviews()).toMatchObject({ reviews: [] });
  await backend.rule({ path: '/', drop: true });
  expect(await deals(3)).toBeNull();
  expect(await reviews()).toBeNull();
});
