import type { CarrierEntry } from '@/types/order';
import { timelineOf } from './timeline';

const order = {
  status: 'complete',
  payment: { created_at: '2024-01-05 09:05:00' },
  updated_at: '2024-01-09 08:00:00',
};
const carrier = { carrier_name: 'Kurir Rajin', logo_url: '' };
const ARRIVED = /^Pesanan Anda telah diterima\./;

/** The entries after the shop's own two as texts. The latest ones begin with ">". */
const timelineTexts = (
  manifest: CarrierEntry[],
  shipment: { carrier?: typeof carrier } = { carrier },
) => {
  const status = JSON.stringify({ manifest });
  const [, , ...entries] = timelineOf(order, {
    ...shipment,
    shipment_tracking: { shipment_id: 1, status },
  });
  return entries.map(({ carrier: name, date, text, isLatest }) =>
    [isLatest ? '>' : '-', name ?? 'Domvela', date, ARRIVED.test(text) ? 'ARRIVED' : text].join(
      ' ',
    ),
  );
};

test('lists the carrier’s entries, and ends with the delivery', () => {
  expect(
    timelineTexts([
      { manifest_date: '05-Jan-2024 14:20:00', cn_status: 'PICKUP', keterangan: 'Diambil' },
      { cn_date: 'Aug-06-2024 08:05:00', keterangan: 'Transit' },
      { manifest_date: '07-Aug-2024 10:00:00', cn_status: 'DELIVERED' },
    ]),
  ).toEqual([
    '- Kurir Rajin 05 Januari 2024 14:20 PICKUP Diambil',
    '- Kurir Rajin 06 Agustus 2024 08:05 Transit',
    '- Kurir Rajin 07 Agustus 2024 10:00 DELIVERED',
    '> Domvela 07-Aug-2024 10:00:00 ARRIVED',
  ]);
  expect(timelineTexts([{ manifest_date: 'besok', cn_status: 'TRANSIT' }], {})).toEqual([
    '> 3PL besok TRANSIT',
  ]);
  expect(timelineTexts([])).toEqual([]);
});

test.each([
  ['complete', undefined, 3],
  ['complete', '{broken', 3],
  ['canceled', undefined, 2],
  ['pending', undefined, 1],
  ['expire', undefined, 1],
])('an order that is %s has a history without a carrier (%s)', (status, text, count) => {
  const shipment_tracking = { shipment_id: 1, status: text };
  const entries = timelineOf({ ...order, status }, { carrier, shipment_tracking });
  expect(entries.map(({ date }) => date)).toEqual(
    ['5 Januari 2024 9:05', '5 Januari 2024 9:05', '9 Januari 2024 8:00'].slice(0, count),
  );
});
