import type { OrderItem, OrderPayment, OrderShipment, ShipmentStatus } from '@/types/order';
import { qrCode } from '../qrCode';
import type { StoreKey } from './stores';

export interface ShipmentSample {
  status?: ShipmentStatus;
  /** Products, as numbers for `productAt`, with quantities. */
  lines: [product: number, quantity: number][];
  /** The number of a free product. */
  free?: number;
  method?: OrderItem['delivery_method'];
  /** The store that sends the goods; the warehouse when absent. */
  from?: StoreKey;
  fee?: number;
  service?: number;
  /** When the goods arrive: a text, or the number of days from now. */
  eta?: string | number;
  pin?: string;
  /** The number of entries in the courier's history, from 0 to 4. */
  carried?: number;
  reorder?: OrderShipment['reorder'];
}

export interface OrderSample {
  no: string;
  status: string;
  /** Age in days. */
  age: number;
  payment: Partial<OrderPayment>;
  shipments: ShipmentSample[];
  voucher?: number;
  giftCard?: number;
  /** How often the payment method was changed, as `has_changed_payment` says it. */
  changes?: number | null;
  /** The e-mail of a shopper without an account. */
  guest?: string;
}

const bankPayment = {
  status: 'paid',
  method: 'bca',
  type: 'bank_transfer',
  va_bank: 'bca',
} as const;

/** An order for each state that the app shows differently. */
export const orderSamples: OrderSample[] = [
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
    shipments: [{ lines: [[0, 1]], fee: 150_000, eta: 4 }],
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
    payment: bankPayment,
    shipments: [
      {
        status: 'processing',
        lines: [
          [1, 1],
          [9, 4],
        ],
        eta: 3,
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
      { status: 'stand_by', lines: [[11, 1]], from: 'north', eta: 2, fee: 15_000 },
    ],
    giftCard: 100_000,
  },
  {
    no: 'UVR260006',
    status: 'processing',
    age: 4,
    payment: { ...bankPayment, method: 'credit_card', type: 'credit_card', va_bank: undefined },
    shipments: [
      { status: 'picked', lines: [[3, 1]], from: 'south', eta: 1, fee: 35_000, carried: 2 },
      {
        status: 'shipped',
        lines: [
          [12, 2],
          [13, 1],
          [14, 1],
          [15, 3],
        ],
        eta: 2,
        fee: 45_000,
        carried: 3,
      },
    ],
  },
  {
    no: 'UVR260007',
    status: 'processing',
    age: 3,
    payment: bankPayment,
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
    payment: bankPayment,
    shipments: [{ status: 'new', lines: [[6, 2]], from: 'south', method: 'pickup' }],
  },
  {
    no: 'UVR260009',
    status: 'complete',
    age: 9,
    payment: bankPayment,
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
    payment: bankPayment,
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
    payment: bankPayment,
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
    payment: bankPayment,
    shipments: [{ status: 'hold', lines: [[21, 1]], fee: 60_000 }],
  },
  {
    no: 'UVR260014',
    status: 'processing',
    age: 2,
    payment: bankPayment,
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
    payment: bankPayment,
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
    payment: bankPayment,
    shipments: [
      { status: 'picked_up_by_3pl', lines: [[24, 1]], from: 'north', fee: 0, carried: 1 },
    ],
  },
  {
    no: 'UVR260017',
    status: 'processing',
    age: 4,
    payment: bankPayment,
    guest: 'tamu@example.test',
    shipments: [
      {
        status: 'picked',
        lines: [[6, 1]],
        from: 'south',
        eta: 0,
        fee: 25_000,
        carried: 2,
      },
    ],
  },
  {
    no: 'UVR260018',
    status: 'complete',
    age: 12,
    payment: bankPayment,
    guest: 'tamu@example.test',
    shipments: [{ status: 'received', lines: [[25, 2]], from: 'north', fee: 25_000, carried: 4 }],
  },
  {
    no: 'UVR260019',
    status: 'complete',
    age: 25,
    payment: bankPayment,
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
