import type { OrderItem, OrderShipment, ShipmentMove } from '@/types/order';
import { arrivalOf } from './arrival';
import { collectionCode } from './collectionCode';
import { deliveryAddressOf, senderOf, sentenceOf, trackingNumber } from './deliveryFacts';
import { shipmentHead } from './shipmentHead';
import { shipmentProgress } from './shipmentProgress';

interface Sample extends Partial<Record<string, unknown>> {
  method?: OrderItem['delivery_method'];
  code?: string;
}

const shipmentOf = (
  status?: string,
  { method = 'delivery', code = 'J001', ...fields }: Sample = {},
) =>
  ({
    invoice_no: 'INV1',
    shipment_status: status,
    details: [{ delivery_method: method, store_code: code }],
    ...fields,
  }) as OrderShipment;

const withMove = (move: Partial<ShipmentMove>) => ({
  reorder: { action: 'reorder', status: 'completed', ...move },
});

test.each([
  ['new', 'new', {}, 'Menunggu Pembayaran'],
  ['processing', 'pending', {}, 'Pengiriman'],
  [undefined, 'pending', {}, 'Pengiriman'],
  [undefined, 'pending', { method: 'pickup' }, 'Diambil'],
  ['pending', 'processing', { method: 'pickup' }, 'Diambil'],
  ['ready_to_pickup', 'processing', {}, 'Diambil'],
  ['received', 'complete', {}, 'Diterima'],
  ['received', 'hold', {}, 'Pengiriman'],
  ['received', 'expire', {}, 'Dibatalkan'],
  ['canceled', 'processing', withMove({ status: 'customer_confirmation' }), 'Dibatalkan'],
  ['canceled', 'processing', withMove({ new_order_no: 'UVR2' }), 'Dialihkan ke UVR2'],
  ['canceled', 'processing', withMove({}), 'Dialihkan'],
] as const)(
  'a shipment that is %s in an order that is %s (%j) reads "%s"',
  (status, order, fields, label) => {
    expect(shipmentHead(shipmentOf(status, fields), order).label).toBe(label);
  },
);

test.each([
  ['received', 'canceled', {}, 'Pesanan Telah Dikonfirmasi'],
  ['canceled', 'processing', withMove({}), 'Pesanan Direorder'],
  ['standby', 'processing', {}, 'Barang Sedang Dikemas'],
  ['ready_to_pickup', 'processing', {}, 'Barang Sedang Dikemas'],
  ['ready_to_pickup', 'processing', { method: 'store_fulfillment' }, 'Barang Sedang Dikemas'],
  ['ready_to_pickup', 'processing', { method: 'pickup' }, 'Siap Diambil'],
  ['picked_up_by_3pl', 'processing', {}, 'Pesanan Telah Dikonfirmasi'],
  ['new', 'new', {}, 'Pesanan Telah Dikonfirmasi'],
  ['received', 'complete', {}, 'Pesanan Telah Sampai'],
] as const)(
  'a shipment that is %s in an order that is %s (%j) has reached "%s"',
  (status, order, fields, label) => {
    const { steps, current } = shipmentProgress(shipmentOf(status, fields), order);
    expect(steps[current]?.label).toBe(label);
  },
);

test.each([
  [
    'ready_to_pickup',
    'Dikirim dalam 1 hari',
    'J001',
    'Pesanan Anda diperkirakan tiba pada hari ini',
  ],
  ['ready_to_ship', 'dikirim besok', 'J001', 'Pesanan Anda diperkirakan dikirim besok'],
  ['ready_to_ship', 'dikirim Besok', 'J001', null],
  ['picked', 'dikirim besok', 'J001', 'Pesanan Anda akan dikirim besok'],
  ['new', 'dikirim besok', 'J001', null],
  ['new', 'dikirim besok', 'aDc1', 'Pesanan Anda diperkirakan dikirim besok'],
  ['processing', '3 hari', 'J001', null],
  ['processing', '3 hari', 'DC01', 'Pesanan Anda diperkirakan akan tiba pada 3 hari'],
  ['shipped', '3 hari', 'J001', 'Pesanan Anda diperkirakan akan tiba pada 3 hari'],
  ['received', '3 hari', 'DC01', null],
  ['shipped', '', 'DC01', null],
])('a shipment that is %s with "%s" from %s arrives: %s', (status, eta, code, text) => {
  const arrival = arrivalOf(shipmentOf(status, { eta, code }));
  expect(arrival && `${arrival.lead} ${arrival.when}`).toBe(text);
});

test.each([
  ['new', 'UVRH1', {}, /oms\/v2\/search\?keyword=INV1&bypass_processing=yes$/],
  ['new', 'UVR1', { customer_pin_code: '77' }, null],
  [
    'ready_to_pickup',
    'UVR1',
    { customer_pin_code: '77' },
    /virtualpos\?invoice_no=INV1&pin_code=77$/,
  ],
  ['ready_to_pickup', 'UVR1', {}, null],
  ['ready_to_pickup', 'UVR1', { customer_pin_code: '77', method: 'delivery' }, null],
] as const)('the code of a pickup that is %s in %s (%j)', (status, orderNo, fields, code) => {
  const shownCode = collectionCode(shipmentOf(status, { method: 'pickup', ...fields }), orderNo);
  if (code) expect(shownCode).toMatch(code);
  else expect(shownCode).toBeNull();
});

test('says where a shipment comes from, where it goes and what happens to it', () => {
  const home = { full_address: 'Jl. Melati 1' };
  const pickup = shipmentOf('ready_to_pickup', { method: 'pickup', shipping_from_store: 'Puri' });
  expect([senderOf(pickup), sentenceOf(pickup, 'processing')]).toEqual([
    { lead: 'Di ambil di', store: 'Puri' },
    'Pesanan anda siap diambil',
  ]);
  expect(sentenceOf(shipmentOf('ready_to_pickup'), 'processing')).toBe('Menunggu kurir');
  expect(sentenceOf(shipmentOf('stand_by'), 'processing')).toBeUndefined();
  expect(sentenceOf(shipmentOf('processing'), 'expire')).toBeUndefined();

  const withItems = (address: object) => ({ details: [{ shipping_address: address }] });
  const emptyAddress = { address_name: '', full_address: '' };
  expect(
    deliveryAddressOf(shipmentOf('new', { shipping_address: emptyAddress, ...withItems(home) })),
  ).toBe(home);
  expect(deliveryAddressOf(shipmentOf('new', withItems({ full_address: '' })))).toBeUndefined();

  expect(trackingNumber(shipmentOf('new', { track_number: 'KR88' }))).toBe('KR88');
  expect(trackingNumber(shipmentOf('new', { track_number: 'X-BC-1' }))).toBeUndefined();
});
