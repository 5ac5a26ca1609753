import type { Product } from '@/types/product';
import { type Answers, Refusal } from '../answer';
import {
  findKecamatan,
  findProduct,
  findVariant,
  quantityOf,
  stockOf,
  toListItem,
} from '../catalogue';
import { productsOf } from '../lists/categories';
import { flashSale } from '../samples/events';
import { daysAfter, timeText } from '../time';

const SCANNED = 10;

/** A voucher's quota, how often it was used, and the lowest number of uses that the app shows. */
const VOUCHER = { code: 'HEMAT50', limit: 100, used: 40, minUsesShown: 30 };

/**
 * Some products have a voucher, and some a special price until the end of the day. Products that
 * are sold at the lowest price have neither.
 */
const offerOf = ({ variants, is_lowest_price }: Product) =>
  is_lowest_price
    ? undefined
    : ['voucher', 'timed'][Math.floor(Number(variants[0]?.sku) / 100) % 5];

const getProduct = (key: string): Product => {
  const product = findProduct(key);
  if (!product) throw new Refusal('Produk tidak ditemukan');
  return product;
};

/** Couriers don't take furniture across the sea; the store's own cars stay on Java. */
function deliveryOf(sku: string, district: string, quantity: number) {
  const kecamatan = findKecamatan(district);
  const match = findVariant(sku);
  if (!kecamatan || !match) throw new Refusal('Alamat atau produk tidak ditemukan');
  const { weight = 0 } = match.product;
  const code = kecamatan.kecamatan_code ?? '';
  const inJakarta = code.startsWith('CGK');
  const onJava = !code.startsWith('DPS');
  const isEnough = quantityOf(sku) >= quantity;
  const isLight = weight < 10;
  return {
    can_delivery: isEnough && (onJava || isLight),
    can_delivery_ownfleet: isEnough && onJava && weight > 12,
    can_delivery_gosend: isEnough && inJakarta && isLight,
    can_delivery_bluebird: isEnough && inJakarta && isLight,
    can_pickup: isEnough,
    courier_list: [
      ...(onJava && !isLight ? [{ courier_id: 7 }] : []),
      ...(isLight ? [{ courier_id: 8 }, { courier_id: 23 }] : []),
    ],
  };
}

export const productAnswers = {
  getProductDetail: ({ values: [key, , isScanned], now }) => {
    const product = getProduct(key);
    const { start_date, end_date } = flashSale(now);
    return {
      ...product,
      events: product.events?.map((event) => ({ ...event, start_date, end_date })),
      variants: product.variants.map((variant) => ({
        ...variant,
        is_product_scanned: Number(isScanned) === SCANNED ? SCANNED : 0,
      })),
      ...(offerOf(product) === 'voucher' && {
        voucher_information: {
          header: 'Hemat Rp 50.000',
          voucher_code: VOUCHER.code,
          start_date: timeText(daysAfter(now, -1)).replace(/ .*/, ' 10:00:00'),
          end_date: timeText(daysAfter(now, 5)).replace(/ .*/, ' 22:00:00'),
          limit_used: VOUCHER.limit,
          manipulate_value: VOUCHER.minUsesShown,
          sku: product.variants[0]?.sku,
        },
      }),
    };
  },
  getProductStock: ({ values: [sku] }) => {
    if (!findVariant(sku)) throw new Refusal('Produk tidak ditemukan');
    return stockOf(sku);
  },
  getMaxStock: ({ values: [sku] }) => {
    if (!findVariant(sku)) throw new Refusal('Produk tidak ditemukan');
    return { max_stock: quantityOf(sku) };
  },
  getProductCanDelivery: ({ values: [sku, district, quantity] }) =>
    deliveryOf(sku, String(district), Number(quantity)),
  getRelatedProducts: ({ values: [urlKey] }) => {
    const product = getProduct(urlKey);
    return productsOf(product.breadcrumb?.at(-1)?.url_key ?? '')
      .filter((other) => other !== product)
      .map(toListItem);
  },

  getPromoVoucherDetail: ({ values: [code], now }) => {
    if (code !== VOUCHER.code) throw new Refusal('Voucher tidak ditemukan');
    return {
      voucher_code: code,
      name: 'Hemat Rp 50.000',
      description: '<p>Potongan Rp 50.000 untuk belanja minimal Rp 500.000.</p>',
      discount_amount: 50_000,
      start_date: timeText(daysAfter(now, -1)),
      end_date: timeText(daysAfter(now, 5)),
      limit_used: VOUCHER.limit,
    };
  },
  remainingVoucher: ({ values: [code] }) => {
    if (code !== VOUCHER.code) throw new Refusal('Voucher tidak ditemukan');
    return { remaining: VOUCHER.limit - VOUCHER.used };
  },
  getTimedVoucher: ({ values: [sku] }) => {
    const match = findVariant(sku);
    if (!match || offerOf(match.product) !== 'timed') return null;
    const { price = 0, special_price = 0 } = match.variant.prices[0] ?? {};
    return {
      voucherPDP: [
        {
          text: '',
          disc_price: Math.round(((special_price || price) * 0.9) / 1000) * 1000,
          end_time: '23:59:59',
          manipulate_value: VOUCHER.minUsesShown,
          voucher: 'HARIINI10',
        },
      ],
      voucherDetail: {
        data: { times_used: String(VOUCHER.used), limit_used: String(VOUCHER.limit) },
      },
    };
  },
} satisfies Answers;
