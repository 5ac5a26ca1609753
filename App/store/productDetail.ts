import type {
  DeliveryWays,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
} from '@/types/availability';
import type { Product, ProductListItem, ProductStock } from '@/types/product';
import type { Id } from '@/types/readers';
import { noFields, storeRecord, withData, withPayload } from './storeRecord';

type Failure = { err?: string };

interface VoucherQuota {
  fetchingRemainingVoucher?: boolean;
  remainingVoucher?: RemainingVoucher | null;
  voucherRemainingErr?: string | null;
}

const initialState = {
  fetching: false,
  fetchingMaxStock: false,
  fetchingStock: false,
  fetchingRelated: false,
  fetchingCanDelivery: false,
  fetchingVoucher: false,
  voucherDetail: null as PromoVoucherDetail | null,
  payload: null as Partial<Product> | null,
  data: null,
  stock: null as ProductStock | null,
  canDelivery: null as DeliveryWays | null,
  maxStock: null as MaxStock | null,
  /** The last failure of any request but the voucher quota's. */
  err: null as string | null | undefined,
  relatedProduct: null as ProductListItem[] | null,
};

/**
 * Only code added by a build fills it: the app's product pages keep their product in
 * `useProductPage`.
 */
const productDetail = storeRecord(initialState as typeof initialState & VoucherQuota, (define) => ({
  // Offered to code added by a build: the app itself uses none of these.
  productDetailRequest: define(
    (urlKey: string, isScanned?: boolean | number) => ({ urlKey, isScanned }),
    { fetching: true, err: null },
  ),
  productDetailServer: define((urlKey: string, isScanned?: boolean | number) => ({
    urlKey,
    isScanned,
  })),
  productDetailSuccess: define(withPayload<Partial<Product>>, (_, { payload }) => ({
    fetching: false,
    err: null,
    payload,
  })),
  productDetailFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({ fetching: false, err }),
  ),

  productDetailStockServer: define((sku: string) => ({ sku })),
  productDetailStockRequest: define(
    (sku: string, isScanned?: boolean | number) => ({ sku, isScanned }),
    { fetchingStock: true, err: null },
  ),
  productDetailStockSuccess: define(
    (stock: ProductStock) => ({ stock }),
    (_, { stock }) => ({ fetchingStock: false, stock, err: null }),
  ),
  productDetailStockFailure: define(
    (err?: string): Failure => ({ err }),
    (_, { err }) => ({ fetchingStock: false, stock: null, err }),
  ),

  productDetailCanDeliveryRequest: define(
    (sku: string, district: Id, qty: number, isScanned?: number) => ({
      sku,
      district,
      qty,
      isScanned,
    }),
    { fetchingCanDelivery: true, canDelivery: null, err: null },
  ),
  productDetailCanDeliverySuccess: define(
    (canDelivery: DeliveryWays) => ({ canDelivery }),
    (_, { canDelivery }) => ({ fetchingCanDelivery: false, canDelivery, err: null }),
  ),
  productDetailCanDeliveryFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({
      fetchingCanDelivery: false,
      canDelivery: { can_delivery: false },
      err,
    }),
  ),

  productDetailGetMaxStockRequest: define(
    (sku: string, district: Id, isScanned?: number) => ({ sku, district, isScanned }),
    { fetchingMaxStock: true, maxStock: null, err: null },
  ),
  productDetailGetMaxStockSuccess: define(
    (maxStock: MaxStock) => ({ maxStock }),
    (_, { maxStock }) => ({ fetchingMaxStock: false, maxStock, err: null }),
  ),
  productDetailGetMaxStockFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({ fetchingMaxStock: false, maxStock: { max_qty: false }, err }),
  ),

  productDetailGetRelatedProductsRequest: define(
    (urlKey: string, storeCode: string) => ({ urlKey, storeCode }),
    { fetchingRelated: true, relatedProduct: null, err: null },
  ),
  productDetailGetRelatedProductsSuccess: define(withData<ProductListItem[]>, (_, { data }) => ({
    fetchingRelated: false,
    relatedProduct: data,
    err: null,
  })),
  productDetailGetRelatedProductsFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({ fetchingRelated: false, relatedProduct: null, err }),
  ),

  productDetailGetPromoVoucherDetailRequest: define((voucherCode: string) => ({ voucherCode }), {
    fetchingVoucher: true,
    err: null,
  }),
  productDetailGetPromoVoucherDetailSuccess: define(
    withData<PromoVoucherDetail>,
    (_, { data }) => ({ fetchingVoucher: false, voucherDetail: data, err: null }),
  ),
  productDetailGetPromoVoucherDetailFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({ fetchingVoucher: false, voucherDetail: null, err }),
  ),

  productDetailInit: define(noFields, {
    ...initialState,
    fetchingRemainingVoucher: false,
    remainingVoucher: null,
    voucherRemainingErr: null,
  }),

  voucherRemainingRequest: define((voucherCode: string) => ({ voucherCode }), {
    fetchingRemainingVoucher: true,
    remainingVoucher: null,
  }),
  voucherRemainingSuccess: define(withData<RemainingVoucher>, (_, { data }) => ({
    fetchingRemainingVoucher: false,
    remainingVoucher: data,
  })),
  voucherRemainingFailure: define(
    (err?: string) => ({ err }),
    (_, { err }) => ({ fetchingRemainingVoucher: false, voucherRemainingErr: err }),
  ),
}));

export const { INITIAL_STATE, reducer, types: ProductDetailTypes } = productDetail;
export default productDetail.creators;
