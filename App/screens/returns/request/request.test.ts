import type { CustomerAddress } from '@/types/address';
import type { ReturnInvoice, ReturnOrder, ReturnOrderItem } from '@/types/returns';
import { obstacleOf } from './eligibility';
import { formOf, pickupAddressOf, regionFields } from './pickupForm';
import { chosenItemsOf, invoicesOf, needsPickup, type Selection } from './selection';

const item = (id: number, fields: Partial<ReturnOrderItem> = {}) =>
  ({
    sales_order_item_id: id,
    qty_ordered: 3,
    qty_refunded: 0,
    store_code: 'J001',
    status_fulfillment: '',
    shipping_amount: 1000,
    handling_fee_adjust: 100,
    ...fields,
  }) as ReturnOrderItem;

const order = (...invoices: ReturnOrderItem[][]) =>
  ({
    invoices: invoices.map((items, index) => ({
      invoice_no: `INV${index + 1}`,
      delivery_method: 'delivery',
      shipment_status: 'received',
      items,
    })),
  }) as ReturnOrder;

test.each<[Partial<ReturnOrderItem>, ReturnInvoice['shipment_status'], string | null]>([
  [{ qty_refunded: 3 }, 'picked', 'all_refunded'],
  [{ store_code: 'DC1' }, 'picked', 'process'],
  [{ store_code: 'F123' }, 'received', 'cust-service'],
  [{ store_code: 'XDC1' }, 'received', 'cust-service'],
  [{ status_fulfillment: 'incomplete' }, 'received', 'cust-service'],
  [{ store_code: 'f123', qty_refunded: 2 }, 'received', null],
])('%j in a shipment that is %s: %s', (fields, shipment_status, obstacle) => {
  expect(obstacleOf({ shipment_status }, item(1, fields))).toBe(obstacle);
});

test('ticked items stay chosen when the order is loaded again with changes', () => {
  const selection: Selection = { ticked: [3, 1, 2], quantities: { 1: 3, 2: 2 } };
  const chosenQuantities = (now: ReturnOrder) =>
    chosenItemsOf(now, selection).map(({ item: { sales_order_item_id }, qty }) => [
      sales_order_item_id,
      qty,
    ]);
  expect(chosenQuantities(order([item(1), item(2)], [item(3)]))).toEqual([
    [3, 1],
    [1, 3],
    [2, 2],
  ]);
  const returnedMeanwhile = order(
    [item(3)],
    [item(2, { qty_refunded: 3 }), item(1, { qty_refunded: 1 })],
  );
  expect(chosenQuantities(returnedMeanwhile)).toEqual([
    [3, 1],
    [1, 2],
  ]);
});

test('an invoice bears the fees of all its chosen pieces', () => {
  const chosenItems = chosenItemsOf(order([item(1), item(2)], [item(3)]), {
    ticked: [3, 2, 1],
    quantities: { 1: 2 },
  });
  expect(invoicesOf(chosenItems)).toMatchObject([
    { invoiceNo: 'INV2', shippingAmount: 1000, handlingFee: 100 },
    { invoiceNo: 'INV1', shippingAmount: 3000, handlingFee: 300 },
  ]);
});

test('products collected in a store need a pickup address, also beside delivered ones', () => {
  const mixedOrder = order([item(1)], [item(2)]);
  Object.assign(mixedOrder.invoices[1] ?? {}, { delivery_method: 'pickup' });
  const needs = (...ticked: number[]) =>
    needsPickup(chosenItemsOf(mixedOrder, { ticked, quantities: {} }));
  expect([needs(1), needs(2), needs(1, 2)]).toEqual([false, true, true]);
});

test('another district gets its own name and loses the code; the city keeps its name', () => {
  const savedAddress = {
    address_id: 7,
    first_name: 'Rina',
    last_name: 'Ayu Lestari',
    phone: '+62 812-0000',
    province: { province_id: 1, province_name: 'BALI' },
    city: { city_id: 2, city_name: 'DENPASAR' },
    kecamatan: { kecamatan_id: 3, kecamatan_name: 'SANUR', kecamatan_code: 'DPS3' },
  } as CustomerAddress;
  const form = formOf(savedAddress);
  expect(pickupAddressOf(form)).toMatchObject({
    first_name: 'Rina',
    last_name: 'Ayu Lestari',
    phone: '628120000',
    kecamatan_code: 'DPS3',
  });
  const lists = {
    province: null,
    city: null,
    kecamatan: [{ kecamatan_id: '4', kecamatan_name: 'RENON' }],
  };
  expect(regionFields(form, { province: '1', city: '2', kecamatan: '4' }, lists)).toMatchObject({
    province_name: 'BALI',
    city_name: 'DENPASAR',
    kecamatan_id: '4',
    kecamatan_name: 'RENON',
    kecamatan_code: '',
  });
});
