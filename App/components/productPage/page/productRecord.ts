import type {
  DeliveryWays,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
} from '@/types/availability';
import type { Product, ProductListItem, ProductStock } from '@/types/product';

/** The state of one product screen. It ends when the screen closes. */
export const initialStates = {
  fetching: false,
  fetchingStock: false,
  fetchingMaxStock: false,
  fetchingCanDelivery: false,
  fetchingVoucher: false,
  fetchingRemainingVoucher: false,
  fetchingRelated: false,
  /** The product; parts read it under either name. */
  data: null as Product | null,
  payload: null as Product | null,
  stock: null as ProductStock | null,
  maxStock: null as MaxStock | null,
  canDelivery: null as DeliveryWays | null,
  voucherDetail: null as PromoVoucherDetail | null,
  remainingVoucher: null as RemainingVoucher | null,
  relatedProducts: null as ProductListItem[] | null,
  /** The failed requests that may succeed when retried. */
  missing: [] as readonly ProductRequestKind[],
  /** The last failure of any request but the voucher remainder's. */
  err: null as string | null,
  /** The back end has no such product, so a retry would be of no use. */
  isRefused: false,
  voucherRemainingErr: null as string | null,
  /** The server's time at the last product answer, in milliseconds. */
  headerDate: null as number | null,
  /** The server's time when the page was last loaded; it stays when the product is refetched. */
  begunAt: null as number | null,
};

export type ProductPageRecord = typeof initialStates;

/** The data that each kind of request loads, except the request for the product itself. */
export interface Answers {
  stock: ProductStock;
  maxStock: MaxStock;
  canDelivery: DeliveryWays;
  relatedProducts: ProductListItem[];
  promoVoucher: PromoVoucherDetail;
  voucherRemaining: RemainingVoucher;
}

export type ProductRequestKind = keyof Answers;

type StageOf<Name extends ProductRequestKind> =
  | { type: `${Name}Request` }
  | { type: `${Name}Success`; data: Answers[Name] }
  | { type: `${Name}Failure`; error: string; mayPass: boolean };

export type ProductPageAction =
  | { type: 'request' }
  | { type: 'success' | 'refetched'; data: Product; headerDate: number }
  | { type: 'failure'; error: string; isRefused: boolean }
  | { type: 'missing'; kinds: ProductRequestKind[] }
  | { [Name in ProductRequestKind]: StageOf<Name> }[ProductRequestKind]
  | { type: 'initPdp' };

function changeOf(action: ProductPageAction): Partial<ProductPageRecord> | null {
  switch (action.type) {
    case 'request':
      return { fetching: true, err: null };
    case 'success':
      return {
        fetching: false,
        err: null,
        data: action.data,
        payload: action.data,
        headerDate: action.headerDate,
        begunAt: action.headerDate,
      };
    case 'refetched':
      return { data: action.data, payload: action.data, headerDate: action.headerDate };
    case 'failure':
      return { fetching: false, err: action.error, isRefused: action.isRefused };

    case 'stockRequest':
      return { fetchingStock: true, err: null };
    case 'stockSuccess':
      return { fetchingStock: false, stock: action.data, err: null };
    case 'stockFailure':
      return { fetchingStock: false, stock: null, err: action.error };

    case 'maxStockRequest':
      return { fetchingMaxStock: true, err: null };
    case 'maxStockSuccess':
      return { fetchingMaxStock: false, maxStock: action.data, err: null };
    case 'maxStockFailure':
      return { fetchingMaxStock: false, maxStock: { max_qty: false }, err: action.error };

    case 'canDeliveryRequest':
      return { fetchingCanDelivery: true, canDelivery: null, err: null };
    case 'canDeliverySuccess':
      return { fetchingCanDelivery: false, canDelivery: action.data, err: null };
    case 'canDeliveryFailure':
      return {
        fetchingCanDelivery: false,
        canDelivery: action.mayPass ? null : { can_delivery: false },
        err: action.error,
      };

    case 'relatedProductsRequest':
      return { fetchingRelated: true, relatedProducts: null, err: null };
    case 'relatedProductsSuccess':
      return { fetchingRelated: false, relatedProducts: action.data, err: null };
    case 'relatedProductsFailure':
      return { fetchingRelated: false, relatedProducts: null, err: action.error };

    case 'promoVoucherRequest':
      return { fetchingVoucher: true, err: null };
    case 'promoVoucherSuccess':
      return { fetchingVoucher: false, voucherDetail: action.data, err: null };
    case 'promoVoucherFailure':
      return { fetchingVoucher: false, voucherDetail: null, err: action.error };

    case 'voucherRemainingRequest':
      return { fetchingRemainingVoucher: true, remainingVoucher: null };
    case 'voucherRemainingSuccess':
      return { fetchingRemainingVoucher: false, remainingVoucher: action.data };
    case 'voucherRemainingFailure':
      return { fetchingRemainingVoucher: false, voucherRemainingErr: action.error };

    case 'missing':
      return { missing: action.kinds };
    case 'initPdp':
      return initialStates;
    default:
      return null;
  }
}

export function reducer(record: ProductPageRecord, action: ProductPageAction): ProductPageRecord {
  const change = changeOf(action);
  return change ? { ...record, ...change } : record;
}
