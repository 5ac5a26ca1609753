import { get } from '@/http/define';
import {
  DeliveryWays,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
  TimedVoucher,
} from '@/types/availability';
import { Product, ProductListItem, ProductStock } from '@/types/product';
import { type Id, list, orNull } from '@/types/readers';

export const products = {
  getProductDetail: get(() => Product)<[key: string, storeCode?: string, isScanned?: number]>(
    '/product-detail/:key?store_code&is_product_scanned',
    { providesTags: ['offers', 'stock'] },
  ),
  getProductStock: get(() => ProductStock)<
    [sku: string, storeCode: string, isScanned: number | '']
  >('/stock/:sku?store_code&is_product_scanned'),
  getMaxStock: get(() => MaxStock)<
    [sku: string, district: Id, storeCode: string, isScanned: number]
  >('/stock/max/:sku?district&store_code&is_product_scanned'),
  getProductCanDelivery: get(() => DeliveryWays)<
    [sku: string, district: Id, qty: number, storeCode: string, isScanned: number]
  >('/delivery/:sku?district&qty&store_code&is_product_scanned'),
  getRelatedProducts: get(() => list(ProductListItem))<[urlKey: string, storeCode: string]>(
    '/product/related/:url_key?store_code',
  ),
  getPromoVoucherDetail: get(() => PromoVoucherDetail)<[voucherCode: string]>(
    '/voucher/promo/:code',
  ),
  remainingVoucher: get(() => RemainingVoucher)<[voucherCode: string]>('/voucher/remaining/:code'),
  getTimedVoucher: get(() => orNull(TimedVoucher))<[sku: string]>(
    '/zimo/voucher-pdp/:sku?device=mobile',
    { providesTags: ['offers'] },
  ),
};
