import type { Id } from '@/types/readers';
import type {
  EstimateLine,
  RefundEstimate,
  ReturnInvoice,
  ReturnOrderItem,
  ReturnRequestLine,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';
import { type Answers, Refusal } from '../answer';
import { findVariant } from '../catalogue';
import { photoAddress } from '../photos';
import type { SampleState } from '../state';
import type { StoredItem, StoredOrder, StoredShipment } from '../stored';
import { timeText } from '../time';
import { addressesOf } from './customers';
import { customerWithToken, findOrder, isBought, isDelivered } from './storedOrder';

/** `isFault`: the shop is to blame, so the shipping fee is refunded too. */
const REASONS = [
  { refund_reason_id: 1, name: 'Produk rusak / cacat', isFault: true },
  { refund_reason_id: 2, name: 'Produk tidak sesuai pesanan', isFault: true },
  { refund_reason_id: 3, name: 'Produk tidak lengkap', isFault: true },
  { refund_reason_id: 4, name: 'Berubah pikiran', isFault: false },
];

const METHODS = [
  { value: 'return_refund', name: 'Pengembalian Dana' },
  { value: 'cancel_refund', name: 'Batalkan Pesanan' },
  { value: 'tukar_guling', name: 'Tukar Barang' },
];

/** How many pieces of an item were returned already, or are about to be. */
const returnedQuantity = (state: SampleState, id: Id) =>
  Object.values(state.returns)
    .filter(({ status, item }) => status !== 'rejected' && item.sales_order_item_id === id)
    .reduce((sum, { item }) => sum + item.qty_refunded, 0);

/** An item as the returns service sends it. All free items belong to the first bought item. */
function returnItemOf(
  state: SampleState,
  shipment: StoredShipment,
  item: StoredItem,
): ReturnOrderItem {
  const pieces = shipment.details.reduce((sum, { qty_ordered }) => sum + qty_ordered, 0);
  const isFirst = shipment.details.find(isBought) === item;
  const freeItems = isFirst ? shipment.details.filter((each) => !isBought(each)) : [];
  return {
    sales_order_item_id: item.sales_order_item_id,
    sku: item.sku,
    name: item.name,
    url_key: item.url_key,
    image_url: item.primary_image_url,
    price: Number(item.selling_price),
    normal_price: Number(item.normal_price),
    selling_price: Number(item.selling_price),
    qty_ordered: item.qty_ordered,
    qty_refunded: returnedQuantity(state, item.sales_order_item_id),
    store_code: item.store_code,
    status_fulfillment: '',
    shipping_amount: Math.floor(shipment.biaya_kirim / pieces),
    handling_fee_adjust: Math.floor(shipment.biaya_layanan / pieces),
    discount_step: freeItems.length,
    discount_item_qty: freeItems.length,
    is_free_item: 0,
    promo_items: freeItems.map((each) => ({
      sales_order_item_id: each.sales_order_item_id,
      name: each.name,
      image_url: each.primary_image_url,
      normal_price: Number(each.normal_price),
      qty_ordered: each.qty_ordered,
      discount_item_qty: each.qty_ordered,
      is_free_item: 1,
    })),
    attributes: JSON.stringify(
      findVariant(item.sku)?.variant.attributes?.map(({ attribute_label, attribute_option }) => ({
        attribute_label,
        attribute_value: attribute_option?.option_value,
      })) ?? [],
    ),
  };
}

const invoiceOf = (state: SampleState, shipment: StoredShipment): ReturnInvoice => ({
  invoice_no: shipment.invoice_no,
  delivery_method: shipment.details[0]?.delivery_method ?? '',
  shipping_from_store: shipment.shipping_from_store || 'Gudang Domvela',
  // A shipment that was collected in the store counts as received.
  shipment_status: isDelivered(shipment) ? 'received' : (shipment.shipment_status ?? 'new'),
  shipping_address: shipment.shipping_address,
  items: shipment.details.filter(isBought).map((item) => returnItemOf(state, shipment, item)),
});

function orderWith(state: SampleState, no: string, email: string): StoredOrder {
  const order = findOrder(state, no, email);
  if (!order) throw new Refusal('Maaf, order Anda tidak ditemukan');
  return order;
}

function findItem(state: SampleState, id: Id): ReturnOrderItem {
  for (const { shipment } of Object.values(state.orders))
    for (const each of shipment) {
      const item = each.details.find(({ sales_order_item_id }) => sales_order_item_id === id);
      if (item) return returnItemOf(state, each, item);
    }
  throw new Refusal('Produk tidak ditemukan');
}

function estimate(
  state: SampleState,
  line: Pick<EstimateLine, 'sales_order_item_id' | 'qty_refunded' | 'refund_reason_id'>,
): RefundEstimate {
  const item = findItem(state, line.sales_order_item_id);
  const reason = REASONS.find(({ refund_reason_id }) => refund_reason_id === line.refund_reason_id);
  return {
    sales_order_item_id: line.sales_order_item_id,
    refund_product: item.selling_price * line.qty_refunded,
    refund_shipping: reason?.isFault ? item.shipping_amount * line.qty_refunded : 0,
    refund_voucher: 0,
    image_url: item.image_url,
  };
}

/** Records the return of an item. */
function acceptReturn(
  state: SampleState,
  order: StoredOrder,
  { itemData, qty, reason, images, reasonType }: ReturnRequestLine,
  now: Date,
): ReturnResult {
  const number = Object.keys(state.returns).length + 1;
  const refund_no = `RF26${String(number).padStart(4, '0')}`;
  const created_at = timeText(now);
  const { refund_product, refund_shipping, refund_voucher } = estimate(state, {
    sales_order_item_id: itemData.sales_order_item_id,
    qty_refunded: qty,
    refund_reason_id: reason.reasonId,
  });
  state.returns[refund_no] = {
    refund_no,
    order_no: order.order_no,
    customer_id: order.customer_id ?? 0,
    customer_email: order.customer.email,
    status: 'new',
    criteria_id: 0,
    refund_type: reasonType,
    subtotal: refund_product,
    refund_shipping_default: refund_shipping,
    registration_voucher_amount: 0,
    redeem_voucher_amount: 0,
    refund_voucher_amount: refund_voucher,
    refund_voucher_bc_amount: 0,
    paypoint_voucher_amount: 0,
    item: {
      refund_item_id: 800 + number,
      sales_order_item_id: itemData.sales_order_item_id,
      name: itemData.name,
      created_at,
      qty,
      qty_refunded: qty,
      refund_reason_id: reason.reasonId,
      discount_step: itemData.discount_step,
      promo_items: itemData.promo_items,
      images: images.map(({ priority, image_key, image_url_temporary }) => ({
        priority,
        image_key,
        image_url: image_url_temporary,
      })),
    },
  } satisfies ReturnStatus;
  return {
    refund_no,
    created_at,
    refund_type: reasonType,
    refund_product,
    refund_shipping,
    refund_voucher,
    item: { name: itemData.name, sku: itemData.sku },
  };
}

export const returnAnswers = {
  getReturnOrder: ({ values: [no, email], state }) => {
    const order = orderWith(state, no, email);
    return {
      order_no: order.order_no,
      order_date: order.created_at,
      payment_date: order.payment.updated_at ?? order.payment.created_at ?? '',
      customer_id: order.customer_id ?? 0,
      customer_token: order.print_token,
      shipment_summary: `${order.shipment.length} pengiriman`,
      gift_card_amount: Number(order.discount_amount) + Number(order.gift_cards_amount),
      grand_total: order.grand_total,
      invoices: order.shipment.map((shipment) => invoiceOf(state, shipment)),
    };
  },

  getReturnAddresses: ({ values: [{ customer_token }], state }) =>
    addressesOf(state, customerWithToken(state, customer_token)),

  getReturnReasons: () => REASONS.map(({ refund_reason_id, name }) => ({ refund_reason_id, name })),
  getReturnMethods: () => METHODS,

  uploadReturnPhoto: ({ values: [{ id, image }], now }) => ({
    id,
    output: { image_key: `return-${now.getTime()}`, image_url: photoAddress(image) },
  }),

  estimateReturn: ({ values: [lines], state }) => lines.map((line) => estimate(state, line)),

  submitReturn: ({ values: [{ orderNo, customerEmail, detail }], state, now }) => {
    const order = orderWith(state, orderNo, customerEmail);
    const lines = detail.flatMap(({ newData }) => newData);
    if (!lines.length) throw new Refusal('Pilih produk yang ingin dikembalikan');
    for (const { itemData, qty } of lines) {
      const { qty_ordered, qty_refunded } = findItem(state, itemData.sales_order_item_id);
      if (!(qty >= 1 && qty <= qty_ordered - qty_refunded))
        throw new Refusal(`Jumlah pengembalian ${itemData.name} melebihi jumlah yang dibeli`);
    }
    return lines.map((line) => acceptReturn(state, order, line, now));
  },

  getReturnStatus: ({ values: [no, email], state }) => {
    const { order_no } = orderWith(state, no, email);
    return {
      return_refund: Object.values(state.returns).filter((each) => each.order_no === order_no),
    };
  },

  changeReturnPhotos: ({ values: [{ refund_no, customer_id, item }], state }) => {
    const request = state.returns[refund_no];
    if (!request || request.customer_id !== Number(customer_id))
      throw new Refusal('Pengajuan tidak ditemukan');
    if (request.status !== 'new')
      throw new Refusal('Foto tidak dapat diubah karena pengajuan sedang diproses');
    request.item.images = item.images;
    return null;
  },
} satisfies Answers;
