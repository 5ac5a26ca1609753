import type { StoredItem, StoredOrder } from '../stored';
import { dayInWords, daysAfter, timeText } from '../time';
import { productAt } from './goods';
import { type OrderSample, orderSamples, type ShipmentSample } from './orderSamples';
import { rina } from './rina';
import { stores } from './stores';

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** "05-Jan-2026 10:00:00" */
function carrierDate(moment: Date): string {
  const [date = '', time = ''] = timeText(moment).split(' ');
  const [year, month, day] = date.split('-');
  return `${day}-${MONTHS[Number(month) - 1]}-${year} ${time}`;
}

const COURIER_STEPS = [
  ['PICKUP', 'Paket telah diambil oleh kurir'],
  ['MANIFEST', 'Paket diproses di pusat sortir Jakarta'],
  ['ON PROCESS', 'Paket dibawa kurir menuju alamat tujuan'],
  ['DELIVERED', 'Completed'],
];

const history = (start: Date, entries: number) =>
  JSON.stringify({
    manifest: COURIER_STEPS.slice(0, entries).map(([cn_status, keterangan], index) => ({
      manifest_date: carrierDate(daysAfter(start, 1 + index * 0.6)),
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
  const orderDate = daysAfter(now, -sample.age);
  const isPaid = sample.payment.status === 'paid';
  const shipment = sample.shipments.map((each, shipmentIndex): StoredOrder['shipment'][number] => {
    const number = index * 10 + shipmentIndex;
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
      invoice_no: `INV${sample.no.replace(/\D/g, '')}${shipmentIndex + 1}`,
      shipment_status: each.status,
      eta: typeof each.eta === 'number' ? dayInWords(daysAfter(now, each.eta)) : each.eta,
      details,
      reorder: each.reorder,
      shipment_tracking: each.carried
        ? { shipment_id: 5001 + number, status: history(orderDate, each.carried) }
        : undefined,
      carrier: each.carried
        ? { carrier_name: 'Kurir Rajin', logo_url: '/v1/carrier/kurir-rajin.png' }
        : undefined,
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
    created_at: timeText(orderDate),
    updated_at: timeText(daysAfter(orderDate, Math.min(sample.age, 4))),
    grand_total: shipment.reduce((sum, { total }) => sum + total, 0) - voucher - giftCard,
    discount_amount: voucher,
    gift_cards_amount: giftCard,
    payment: {
      status: 'pending',
      method: '',
      type: '',
      created_at: timeText(orderDate),
      updated_at: isPaid ? timeText(daysAfter(orderDate, 0.02)) : undefined,
      expire_transaction: timeText(daysAfter(orderDate, 1)).slice(0, 16),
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
  Object.fromEntries(orderSamples.map((sample, index) => [sample.no, orderOf(sample, index, now)]));
