import { photoIdOf } from '@/components/returns/photoSlots';
import type { PickupAddress, RefundEstimate, ReturnProduct } from '@/types/returns';
import {
  emptyDraft,
  estimateLines,
  isStepComplete,
  type Photos,
  reasonChange,
  requestOf,
  slotsOf,
} from './drafts';

const productOf = (id: number, invoiceNo: string, qty = 1) =>
  ({
    sales_order_item_id: id,
    invoiceNo,
    qty,
    promo_items: [{ sales_order_item_id: id + 100, qty_ordered: 2 }],
  }) as ReturnProduct;

const brokenReason = { refund_reason_id: 1, name: 'Rusak' };
const unwantedReason = { refund_reason_id: 4, name: 'Berubah pikiran' };
const notes = 'Kakinya patah satu..';
const method = { value: 'return_refund', name: 'Pengembalian Dana' };

const products = [productOf(5, 'INV1', 2), productOf(15, 'INV1'), productOf(25, 'INV2')];
const drafts = [
  { ...emptyDraft, ...reasonChange(brokenReason), notes, method },
  {
    ...emptyDraft,
    ...reasonChange(unwantedReason),
    notes: `${notes}!`,
    method: { ...method, value: 'x' },
  },
  { ...emptyDraft, ...reasonChange(unwantedReason), notes, method },
];
const photos: Photos = Object.fromEntries(
  products.flatMap(slotsOf).flatMap((slots) =>
    slots.map((slot) => {
      const id = photoIdOf(slot);
      return [id, { id, output: { image_key: `of-${slot.salesOrderItemId}`, image_url: '' } }];
    }),
  ),
);

test('each step waits for what it asks of every product', () => {
  const returnDrafts = { products, drafts, photos };
  const shortDrafts = drafts.map((draft) => ({ ...draft, notes: notes.slice(1) }));
  const fewerPhotos = Object.fromEntries(Object.entries(photos).slice(1));
  expect([
    isStepComplete(0, returnDrafts),
    isStepComplete(0, { ...returnDrafts, drafts: shortDrafts }),
    isStepComplete(1, returnDrafts),
    isStepComplete(1, { ...returnDrafts, photos: fewerPhotos }),
    isStepComplete(2, returnDrafts),
    isStepComplete(2, { ...returnDrafts, drafts: [emptyDraft] }),
  ]).toEqual([true, false, true, false, true, false]);
});

test('every product is sent with its own quantity, answers, photos and refund', () => {
  const refund = { refund_product: 100, refund_shipping: 10, refund_voucher: 1 };
  const estimates = [15, 5].map((sales_order_item_id) => ({
    ...refund,
    sales_order_item_id,
  })) as RefundEstimate[];
  const invoices = ['INV1', 'INV2'].map((invoiceNo) => ({
    invoiceNo,
    deliveryMethod: 'delivery',
    shipmentStatus: 'received',
    shippingAmount: 0,
    handlingFee: 0,
  }));
  const address = { full_address: 'Jl. Melati 4' } as PickupAddress;
  const { detail, ...sender } = requestOf(
    { products, drafts, photos },
    { orderNo: 'UVR1', customerEmail: 'rina@example.test', address, invoices, estimates },
  );
  expect(sender).toEqual({
    orderNo: 'UVR1',
    customerEmail: 'rina@example.test',
    newAddress: address,
  });
  expect(
    detail.map(({ invoiceNo, totalRefund, newData }) => [
      invoiceNo,
      totalRefund,
      newData.map(({ itemData, qty, reason, reasonType, questions, images }) => [
        itemData.sales_order_item_id,
        qty,
        reason,
        reasonType,
        questions.map(({ answer }) => answer),
        images.map(({ priority }) => priority),
        [...new Set(images.map(({ image_key }) => image_key))],
      ]),
    ]),
  ).toEqual([
    [
      'INV1',
      222,
      [
        [
          5,
          2,
          { reasonId: 1, note: notes },
          'return_refund',
          [true, true, true, true],
          [11, 21, 31, 41, 51, 61],
          ['of-5'],
        ],
        [15, 1, { reasonId: 4, note: `${notes}!` }, 'x', [], [12, 22, 32], ['of-15']],
      ],
    ],
    [
      'INV2',
      0,
      [[25, 1, { reasonId: 4, note: notes }, 'return_refund', [], [13, 23, 33], ['of-25']]],
    ],
  ]);
});

test('free items go back in proportion to the returned pieces of their product', () => {
  expect(estimateLines({ products, drafts, photos })[0]).toEqual({
    sales_order_item_id: 5,
    qty_refunded: 2,
    refund_reason_id: 1,
    promo_items: [{ sales_order_item_id: 105, qty_refunded: 4 }],
  });
});
