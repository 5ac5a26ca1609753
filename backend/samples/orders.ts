import type { OrderItem, OrderPayment, OrderShipment, ShipmentStatus } from '@/types/order';
import type { StoredItem, StoredOrder } from '../areas/storedOrder';
import { qrCode } from '../qrCode';
import { daysAfter, timeText } from '../time';
import { productAt } from './goods';
import { rina } from './rina';
import { type StoreKey, stores } from './stores';

interface ShipmentSample {
  status?: ShipmentStatus;
  /** Positions in the catalogue with quantities. */
  lines: [product: number, quantity: number][];
  /** The catalogue position of what came free with the first line. */
  free?: number;
  method?: OrderItem['delivery_method'];
  /** The warehouse, when absent. */
  from?: StoreKey;
  fee?: number;
  service?: number;
  eta?: string;
  pin?: string;
  /** How far the carrier has come: 0 to 4 entries of its history. */
  carried?: number;
  reorder?: OrderShipment['reorder'];
}

interface OrderSample {
  no: string;
  status: string;
  /** Age in days. */
  age: number;
  payment: Partial<OrderPayment>;
  shipments: ShipmentSample[];
  voucher?: number;
  giftCard?: number;
  changes?: number | null;
  /** The e-mail of a shopper without an account. */
  guest?: string;
}

const paid = { status: 'paid', method: 'bca', type: 'bank_transfer', va_bank: 'bca' } as const;

const samples: OrderSample[] = [
  {
    no: 'UVR260001',
    status: 'new',
    age: 0.1,
    payment: {
      method: 'bca',
      type: 'bank_transfer',
      va_bank: 'bca',
      va_number: '8077700012345678',
    },
    shipments: [{ lines: [[0, 1]], fee: 150_000, eta: '3 - 5 hari' }],
    voucher: 50_000,
    changes: null,
  },
  {
    no: 'UVR260002',
    status: 'new',
    age: 0.2,
    payment: {
      method: 'qris',
      type: 'qris',
      additional_data: JSON.stringify({
        actions: [{ name: 'generate-qr-code', url: qrCode('QRIS.UVR260002') }],
      }),
    },
    shipments: [{ lines: [[5, 2]], from: 'south', fee: 25_000 }],
    changes: 1,
  },
  {
    no: 'UVR260003',
    status: 'new',
    age: 0.3,
    payment: {
      method: 'kredivo',
      type: 'kredivo',
      additional_data: JSON.stringify({ redirect_url: 'https://pay.example/kredivo/UVR260003' }),
    },
    shipments: [{ lines: [[2, 1]], fee: 75_000 }],
    changes: -1,
  },
  {
    no: 'UVR260004',
    status: 'pending',
    age: 1,
    payment: { method: 'mandiri', type: 'bank_transfer', va_bank: 'mandiri' },
    shipments: [
      { lines: [[7, 1]], from: 'north', method: 'pickup' },
      { lines: [[8, 1]], fee: 20_000 },
    ],
  },
  {
    no: 'UVR260005',
    status: 'processing',
    age: 2,
    payment: paid,
    shipments: [
      {
        status: 'processing',
        lines: [
          [1, 1],
          [9, 4],
        ],
        eta: '3 hari',
        fee: 200_000,
        service: 10_000,
      },
      {
        status: 'ready_to_ship',
        lines: [[10, 2]],
        from: 'south',
        eta: 'dikirim besok',
        fee: 15_000,
      },
      { status: 'stand_by', lines: [[11, 1]], from: 'north', eta: '2 hari', fee: 15_000 },
    ],
    giftCard: 100_000,
  },
  {
    no: 'UVR260006',
    status: 'processing',
    age: 4,
    payment: { ...paid, method: 'credit_card', type: 'credit_card', va_bank: undefined },
    shipments: [
      { status: 'picked', lines: [[3, 1]], from: 'south', eta: 'besok', fee: 35_000, carried: 2 },
      {
        status: 'shipped',
        lines: [
          [12, 2],
          [13, 1],
          [14, 1],
          [15, 3],
        ],
        eta: '2 hari',
        fee: 45_000,
        carried: 3,
      },
    ],
  },
  {
    no: 'UVR260007',
    status: 'processing',
    age: 3,
    payment: paid,
    shipments: [
      {
        status: 'ready_to_pickup',
        lines: [[4, 1]],
        from: 'north',
        method: 'pickup',
        pin: '482913',
      },
    ],
  },
  {
    no: 'UVRH260008',
    status: 'processing',
    age: 0.5,
    payment: paid,
    shipments: [{ status: 'new', lines: [[6, 2]], from: 'south', method: 'pickup' }],
  },
  {
    no: 'UVR260009',
    status: 'complete',
    age: 9,
    payment: paid,
    shipments: [
      {
        status: 'received',
        lines: [
          [0, 1],
          [16, 3],
        ],
        from: 'south',
        fee: 100_000,
        service: 5_000,
        carried: 4,
      },
      { status: 'received', lines: [[17, 1]], free: 18, from: 'north', fee: 20_000, carried: 4 },
    ],
    voucher: 25_000,
  },
  {
    no: 'UVR260010',
    status: 'complete',
    age: 30,
    payment: paid,
    shipments: [
      {
        status: 'picked_up_by_customer',
        lines: [[5, 1]],
        from: 'south',
        method: 'pickup',
        pin: '771204',
      },
    ],
  },
  {
    no: 'UVR260011',
    status: 'canceled',
    age: 14,
    payment: paid,
    shipments: [{ status: 'canceled', lines: [[19, 1]], fee: 25_000 }],
  },
  {
    no: 'UVR260012',
    status: 'expire',
    age: 20,
    payment: { method: 'bca', type: 'bank_transfer', va_bank: 'bca' },
    shipments: [{ status: 'processing', lines: [[20, 1]], fee: 25_000 }],
  },
  {
    no: 'UVR260013',
    status: 'hold',
    age: 5,
    payment: paid,
    shipments: [{ status: 'hold', lines: [[21, 1]], fee: 60_000 }],
  },
  {
    no: 'UVR260014',
    status: 'processing',
    age: 2,
    payment: paid,
    shipments: [
      {
        status: 'pending',
        lines: [
          [22, 1],
          [23, 2],
        ],
        from: 'south',
        method: 'pickup',
        reorder: { status: 'customer_confirmation', action: 'reorder', customer_confirmation: '0' },
      },
    ],
  },
  {
    no: 'UVR260015',
    status: 'processing',
    age: 6,
    payment: paid,
    shipments: [
      {
        status: 'canceled',
        lines: [[24, 1]],
        from: 'south',
        reorder: { status: 'completed', action: 'reorder', new_order_no: 'UVR260016' },
      },
    ],
  },
  {
    no: 'UVR260016',
    status: 'processing',
    age: 5,
    payment: paid,
    shipments: [
      { status: 'picked_up_by_3pl', lines: [[24, 1]], from: 'north', fee: 0, carried: 1 },
    ],
  },
  {
    no: 'UVR260017',
    status: 'processing',
    age: 4,
    payment: paid,
    guest: 'tamu@example.test',
    shipments: [
      {
        status: 'picked',
        lines: [[6, 1]],
        from: 'south',
        eta: 'hari ini',
        fee: 25_000,
        carried: 2,
      },
    ],
  },
  {
    no: 'UVR260018',
    status: 'complete',
    age: 12,
    payment: paid,
    guest: 'tamu@example.test',
    shipments: [{ status: 'received', lines: [[25, 2]], from: 'north', fee: 25_000, carried: 4 }],
  },
  {
    no: 'UVR260019',
    status: 'complete',
    age: 25,
    payment: paid,
    shipments: [
      {
        status: 'received',
        lines: [
          [26, 2],
          [27, 1],
          [28, 1],
          [29, 1],
          [30, 1],
          [31, 1],
        ],
        from: 'north',
        fee: 90_000,
        carried: 4,
      },
    ],
  },
];

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** "05-Jan-2026 10:00:00" */
function carrierDate(moment: Date): string {
  const [date = '', time = ''] = timeText(moment).split(' ');
  const [year, month, day] = date.split('-');
  return `${day}-${MONTHS[Number(month) - 1]}-${year} ${time}`;
}

const CARRIED = [
  ['PICKUP', 'Paket telah diambil oleh kurir'],
  ['MANIFEST', 'Paket diproses di pusat sortir Jakarta'],
  ['ON PROCESS', 'Paket dibawa kurir menuju alamat tujuan'],
  ['DELIVERED', 'Completed'],
];

const history = (from: Date, entries: number) =>
  JSON.stringify({
    manifest: CARRIED.slice(0, entries).map(([cn_status, keterangan], at) => ({
      manifest_date: carrierDate(daysAfter(from, 1 + at * 0.6)),
      cn_status,
      keterangan,
    })),
  });

function itemOf(product: number, quantity: number, sample: ShipmentSample, id: number): StoredItem {
  const { sku, name, url_key, picture, normal_price, selling_price } = productAt(product);
  return {
    sales_order_item_id: id,
    sku,
    name,
    url_key,
    primary_image_url: picture,
    normal_price,
    selling_price,
    qty_ordered: quantity,
    is_free_item: '0',
    is_extended: '10',
    delivery_method: sample.method ?? (sample.from ? 'store_fulfillment' : 'delivery'),
    store_code: sample.from ? stores[sample.from].store_code : 'DC01',
  };
}

function orderOf(sample: OrderSample, index: number, now: Date): StoredOrder {
  const placed = daysAfter(now, -sample.age);
  const isPaid = sample.payment.status === 'paid';
  const shipment = sample.shipments.map((each, at): StoredOrder['shipment'][number] => {
    const number = index * 10 + at;
    const details = each.lines.map(([product, quantity], line) =>
      itemOf(product, quantity, each, 70_001 + number * 10 + line),
    );
    if (each.free !== undefined)
      details.push({
        ...itemOf(each.free, 1, each, 70_009 + number * 10),
        selling_price: 0,
        is_free_item: '10',
      });
    const store = each.from && stores[each.from];
    const fee = each.fee ?? 0;
    const service = each.service ?? 0;
    const goods = details.reduce(
      (sum, { selling_price, qty_ordered }) => sum + Number(selling_price) * qty_ordered,
      0,
    );
    return {
      invoice_no: `INV${sample.no.replace(/\D/g, '')}${at + 1}`,
      shipment_status: each.status,
      eta: each.eta,
      details,
      // Its own: what becomes of it changes.
      reorder: structuredClone(each.reorder),
      shipment_tracking: each.carried
        ? { shipment_id: 5001 + number, status: history(placed, each.carried) }
        : null,
      carrier: each.carried
        ? { carrier_name: 'Kurir Rajin', logo_url: '/v1/carrier/kurir-rajin.png' }
        : null,
      track_number: each.carried ? `KR${880_000_000 + number}` : '',
      customer_pin_code: each.pin,
      biaya_kirim: fee,
      biaya_layanan: service,
      total: goods + fee + service,
      shipping_from_store: store?.store_name ?? '',
      shipping_from_geolocation: store?.geolocation ?? '',
      shipping_address: each.method === 'pickup' ? undefined : rina.address,
    };
  });
  const { voucher = 0, giftCard = 0 } = sample;
  return {
    order_no: sample.no,
    customer_id: sample.guest ? null : rina.customer_id,
    customer: { email: sample.guest ?? rina.email },
    status: sample.status,
    created_at: timeText(placed),
    updated_at: timeText(daysAfter(placed, Math.min(sample.age, 4))),
    grand_total: shipment.reduce((sum, { total }) => sum + total, 0) - voucher - giftCard,
    discount_amount: voucher,
    gift_cards_amount: giftCard,
    payment: {
      status: 'pending',
      method: '',
      type: '',
      created_at: timeText(placed),
      updated_at: isPaid ? timeText(daysAfter(placed, 0.02)) : undefined,
      expire_transaction: timeText(daysAfter(placed, 1)).slice(0, 16),
      ...sample.payment,
    },
    shipment,
    has_changed_payment: sample.changes,
    cart_id: `pay-${1001 + index}`,
    device: 'mobile',
    store_code: '',
    print_token: `print-${1001 + index}`,
  };
}

export const sampleOrders = (now: Date): Record<string, StoredOrder> =>
  Object.fromEntries(samples.map((sample, index) => [sample.no, orderOf(sample, index, now)]));
