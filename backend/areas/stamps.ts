import { type LineName, lineKey } from '@/shop/cartLines';
import type { StampExchange, StampExchangeProduct } from '@/types/membership';
import { type Answers, type Call, Refusal } from '../answer';
import { productAt } from '../samples/goods';
import { daysAfter, timeText } from '../time';
import { changeCart, withTotals } from './cart';
import { customerOf } from './customers';
import { walletOf } from './wallet';

const CONFIG = 7;
const COSTS = [10, 10, 15, 20];

const products = (): StampExchangeProduct[] =>
  COSTS.map((stamps_to_exchange, index) => {
    const { sku, name, picture, normal_price } = productAt(index + 4);
    return {
      sku,
      product_name: name,
      product_images: [{ image_url: picture }],
      price: normal_price,
      discount: Math.round((normal_price * stamps_to_exchange) / 40_000) * 1000,
      stamps_to_exchange,
      product_digital_stamps_id: index + 1,
    };
  });

/** "01 Januari 2026 10:00:00" */
const longTime = (moment: Date) => {
  const day = new Intl.DateTimeFormat('id-ID', {
    day: '2-digit',
    month: 'long',
    year: 'numeric',
    timeZone: 'Asia/Jakarta',
  }).format(moment);
  return `${day} ${timeText(moment).slice(11)}`;
};

const period = (now: Date) => [daysAfter(now, -30), daysAfter(now, 60)].map(longTime);

export function checkStamps(
  call: Pick<Call, 'state' | 'customerId'>,
  stamp?: StampExchange['stamp'],
) {
  const product = products().find(
    ({ product_digital_stamps_id }) =>
      product_digital_stamps_id === stamp?.product_digital_stamps_id,
  );
  if (!product) throw new Refusal('Produk tidak ditemukan');
  if (customerOf(call).stamps < product.stamps_to_exchange)
    throw new Refusal('Stamp Anda tidak mencukupi');
  return product;
}

/** Spends the stamps, and adds one piece of the product to the cart at the reduced price. */
export function exchangeStamps(
  call: Pick<Call, 'state' | 'customerId' | 'now'>,
  { stamp, cart }: Partial<StampExchange>,
): undefined {
  const { sku, price, discount, stamps_to_exchange } = checkStamps(call, stamp);
  const minicart_id = cart?.minicart_id ?? '';
  const line = { sku, digital_stamp: { is_digital_stamp: true, stamp_used: stamps_to_exchange } };
  const isSame = (each: LineName) => lineKey(each) === lineKey(line);
  const oldStamp = call.state.carts[minicart_id]?.items.find(isSame)?.digital_stamp;
  line.digital_stamp.stamp_used += oldStamp?.stamp_used ?? 0;
  const piece = { ...line, qty_ordered: 1, is_checked: true, shipping: {} };
  const changedCart = changeCart(call.state, { minicart_id, items: [piece] }, call.now);
  call.state.carts[changedCart.minicart_id] = withTotals({
    ...changedCart,
    items: changedCart.items.map((item) =>
      isSame(item)
        ? {
            ...item,
            prices: { ...item.prices, selling_price: price - discount },
            stamps_of: call.customerId ?? undefined,
          }
        : item,
    ),
  });
  customerOf(call).stamps -= stamps_to_exchange;
}

export const stampAnswers = {
  getStampProgram: ({ now }) => {
    const [start, end] = period(now).map((text) => text.slice(0, -9));
    return {
      config_digital_stamps_id: CONFIG,
      collection_factor: 200_000,
      collection_period: `${start} - ${end}`,
      exchange_period: `${start} - ${end}`,
      valid_for_transaction_translate: 'Belanja di aplikasi dan di toko',
      items: products(),
      stamps_can_be_exchange: [...new Set(COSTS)],
    };
  },

  getStampPeriod: ({ now }) => {
    const [exchange_start_date = '', exchange_end_date = ''] = period(now);
    return { exchange_start_date, exchange_end_date };
  },

  getStampBalance: (call) => ({
    currentStamp: customerOf(call).stamps,
    maxStampPerPage: 10,
    maxColumnStampPerPage: 5,
  }),

  turnVoucherIntoStamps: (call) => {
    const [{ voucher_code }] = call.values;
    const wallet = walletOf(call.state, call.customerId);
    const voucher = wallet.online.find((each) => each.voucher_code === voucher_code);
    if (!voucher?.total_stamp) throw new Refusal('Voucher tidak dapat ditukar menjadi stamp');
    wallet.online = wallet.online.filter((each) => each !== voucher);
    customerOf(call).stamps += voucher.total_stamp;
    return { total_stamp: voucher.total_stamp };
  },
} satisfies Answers;
