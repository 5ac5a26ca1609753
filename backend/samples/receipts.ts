import type { ReceiptLine } from '@/types/receipt';
import type { StoredJob, StoredReceipt } from '../stored';
import { dateText, daysAfter, timeText } from '../time';
import { productAt } from './goods';
import { rina } from './rina';
import { type StoreKey, stores } from './stores';

interface ReceiptSample {
  no: string;
  age: number;
  store: StoreKey;
  lines: [product: number, quantity: number][];
  /** Status codes of its delivery orders and installation jobs. */
  deliveries?: string[];
  installations?: string[];
  /** Bought without a membership. */
  guest?: boolean;
}

const samples: ReceiptSample[] = [
  {
    no: 'R2600101',
    age: 1,
    store: 'north',
    lines: [
      [0, 1],
      [9, 4],
    ],
    deliveries: ['2', '0'],
    installations: ['2'],
  },
  { no: 'R2600102', age: 2, store: 'south', lines: [[1, 1]], deliveries: ['1'] },
  {
    no: 'R2600103',
    age: 8,
    store: 'north',
    lines: [
      [2, 1],
      [3, 2],
    ],
    deliveries: ['3'],
    installations: ['3'],
  },
  {
    no: 'R2600104',
    age: 15,
    store: 'south',
    lines: [[4, 1]],
    deliveries: ['4'],
    installations: ['5'],
  },
  {
    no: 'R2600105',
    age: 21,
    store: 'south',
    lines: [
      [5, 1],
      [6, 1],
      [7, 2],
    ],
  },
  { no: 'R2600106', age: 34, store: 'north', lines: [[8, 2]] },
  { no: 'R2600107', age: 41, store: 'north', lines: [[10, 1]], deliveries: ['6'] },
  { no: 'R2600108', age: 55, store: 'south', lines: [[11, 6]] },
  {
    no: 'R2600109',
    age: 70,
    store: 'south',
    lines: [
      [12, 1],
      [13, 1],
    ],
  },
  { no: 'R2600110', age: 84, store: 'north', lines: [[14, 1]], deliveries: ['3'] },
  { no: 'R2600111', age: 120, store: 'north', lines: [[15, 3]] },
  { no: 'R2600112', age: 180, store: 'south', lines: [[16, 1]] },
  {
    no: 'R2600201',
    age: 3,
    store: 'south',
    lines: [[17, 1]],
    deliveries: ['2'],
    installations: ['1'],
    guest: true,
  },
];

const WIDTH = 32;
const rupiah = (amount: number) => amount.toLocaleString('id-ID');
const centerText = (text: string) => text.padStart((WIDTH + text.length) / 2);
const row = (label: string, value: string) =>
  label + value.padStart(Math.max(value.length + 1, WIDTH - label.length));

interface Goods {
  name: string;
  quantity: number;
  price: number;
}

function printReceipt({ no, store }: ReceiptSample, goods: Goods[], date: string): ReceiptLine[] {
  const total = goods.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  const lines = [
    centerText('DOMVELA'),
    centerText(stores[store].store_name),
    '-'.repeat(WIDTH),
    row('No.', no),
    row('Tanggal', date.slice(0, 16)),
    '-'.repeat(WIDTH),
    ...goods.flatMap(({ name, quantity, price }) => [
      name.slice(0, WIDTH),
      row(`  ${quantity} x ${rupiah(price)}`, rupiah(quantity * price)),
    ]),
    '-'.repeat(WIDTH),
    row('TOTAL', rupiah(total)),
    row('DEBIT', rupiah(total)),
    '',
    centerText('Terima kasih atas kunjungan Anda'),
  ];
  return lines.map((CONTENT) => ({ CONTENT }));
}

function jobOf(
  kind: 'DO' | 'IN',
  receipt: ReceiptSample,
  index: number,
  goods: Goods[],
  now: Date,
): StoredJob {
  const code = (kind === 'DO' ? receipt.deliveries : receipt.installations)?.[index] ?? '0';
  const day = daysAfter(now, code === '0' ? 2 : code < '3' ? 0 : 3 - receipt.age);
  const date = dateText(day);
  const times = { date, starttime: `${date} 09:05:00`, endtime: `${date} 11:40:00` };
  return {
    notrans: `${kind}${receipt.no.slice(1)}${index + 1}`,
    cust_addr_lat: -6.1903,
    cust_addr_lng: 106.7389,
    items: goods.map(({ name, quantity }) => ({ title: name, qty: quantity })),
    currentSeq: code === '2' ? 3 : 1,
    customerSeq: 3,
    deliveryETA: `${date.split('-').reverse().join('-')} 11:30`,
    ...(kind === 'DO'
      ? {
          dlv_status: code,
          dlv_date: times.date,
          dlv_starttime: times.starttime,
          dlv_endtime: times.endtime,
          arr_receiver_name: code === '3' ? 'Bapak Joko' : '',
          deliveryCarPoliceNo: 'B 9021 UVR',
        }
      : {
          ins_status: code,
          ins_date: times.date,
          ins_starttime: times.starttime,
          ins_endtime: times.endtime,
          installerName: 'Slamet Riyadi',
        }),
  };
}

function receiptOf(sample: ReceiptSample, now: Date): StoredReceipt {
  const date = timeText(daysAfter(now, -sample.age));
  const goods = sample.lines.map(([product, quantity]) => {
    const { name, selling_price } = productAt(product);
    return { name, quantity, price: selling_price };
  });
  const amount = goods.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  return {
    customer_id: sample.guest ? null : rina.customer_id,
    receive_no: sample.no,
    store_name: stores[sample.store].store_name,
    trxdate: date,
    amount,
    point: Math.floor(amount / 25_000),
    printed: printReceipt(sample, goods, date),
    deliveries: (sample.deliveries ?? []).map((_, index) => jobOf('DO', sample, index, goods, now)),
    installations: (sample.installations ?? []).map((_, index) =>
      jobOf('IN', sample, index, goods, now),
    ),
  };
}

export const receiptsOf = (
  receiptSamples: ReceiptSample[],
  now: Date,
): Record<string, StoredReceipt> =>
  Object.fromEntries(receiptSamples.map((sample) => [sample.no, receiptOf(sample, now)]));

export const sampleReceipts = (now: Date) => receiptsOf(samples, now);
