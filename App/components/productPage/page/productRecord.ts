import { createNewest } from '@/library/http/newest';
import { failureText, succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { serverTime } from '@/library/http/serverTime';
import { scanMark } from '@/library/scanMark';
import type { ApiResponse } from '@/types/api';
import type {
  CanDelivery,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
} from '@/types/availability';
import type { Product, ProductListItem, ProductStock, ProductVariant } from '@/types/product';

/** What a product screen knows of its product; it lives and ends with the screen. */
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
  activeVariant: null as Partial<ProductVariant> | null,
  stock: null as ProductStock | null,
  maxStock: null as MaxStock | null,
  canDelivery: null as CanDelivery | null,
  voucherDetail: null as PromoVoucherDetail | null,
  remainingVoucher: null as RemainingVoucher | null,
  relatedProducts: null as ProductListItem[] | null,
  /** The last failure of any request but the voucher remainder's. */
  err: null as string | null,
  voucherRemainingErr: null as string | null,
  /** The server's time at the last product answer, in milliseconds. */
  headerDate: null as number | null,
};

export type ProductPageRecord = typeof initialStates;

/** What each kind of request but the product's own is answered with. */
interface Answers {
  stock: ProductStock;
  maxStock: MaxStock;
  canDelivery: CanDelivery;
  relatedProducts: ProductListItem[];
  promoVoucher: PromoVoucherDetail;
  voucherRemaining: RemainingVoucher;
}

type Kind = keyof Answers;

type StageOf<Name extends Kind> =
  | { type: `${Name}Request` }
  | { type: `${Name}Success`; data: Answers[Name] }
  | { type: `${Name}Failure`; error: string };

export type ProductPageAction =
  | { type: 'request' }
  | { type: 'success'; data: Product; headerDate: number }
  | { type: 'failure'; error: string }
  | { [Name in Kind]: StageOf<Name> }[Kind]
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
        activeVariant: action.data.variants?.[0] ?? {},
        headerDate: action.headerDate,
      };
    case 'failure':
      return { fetching: false, err: action.error };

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
        canDelivery: { can_delivery: false },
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

interface Page {
  dispatch: (action: ProductPageAction) => void;
  /** The store the shopper is in, or an empty text. */
  storeCode: () => string;
}

/**
 * The requests of one product screen. Build them once for a screen: of each kind only the newest
 * answer counts, and none after the page was closed.
 */
export function actions({ dispatch, storeCode }: Page) {
  const newest = createNewest();
  const failed = new Map<Kind, () => Promise<void>>();

  async function ask<Name extends Kind>(
    name: Name,
    request: () => Promise<ApiResponse<Answers[Name]>>,
  ) {
    failed.delete(name);
    dispatch({ type: `${name}Request` } as ProductPageAction);
    const response = await newest.answer(request(), name);
    if (!response) return;
    const data = succeeded(response) && response.data?.data;
    if (!data) failed.set(name, () => ask(name, request));
    dispatch(
      (data
        ? { type: `${name}Success`, data }
        : { type: `${name}Failure`, error: failureText(response) }) as ProductPageAction,
    );
  }

  return {
    /** Gives the reason when the product can't be had. */
    async getProductDetail(key: string, isScanned?: boolean) {
      dispatch({ type: 'request' });
      const asked = send(requests.getProductDetail, key, storeCode(), scanMark(isScanned));
      const response = await newest.answer(asked, 'product');
      if (!response) return undefined;
      const data = succeeded(response) && response.data?.data;
      if (data) {
        dispatch({ type: 'success', data, headerDate: serverTime(response.headers) });
        return undefined;
      }
      const error = failureText(response);
      dispatch({ type: 'failure', error });
      return error;
    },
    getProductStock: (sku: string, isScanned?: boolean) =>
      ask('stock', () => send(requests.getProductStock, sku, storeCode(), scanMark(isScanned))),
    getMaxStock: (sku: string, district: string, isScanned?: boolean) =>
      ask('maxStock', () =>
        send(requests.getMaxStock, sku, district, storeCode(), scanMark(isScanned)),
      ),
    getProductCanDelivery: (sku: string, district: string, quantity: number, isScanned?: boolean) =>
      ask('canDelivery', () =>
        send(
          requests.getProductCanDelivery,
          sku,
          district,
          quantity,
          storeCode(),
          scanMark(isScanned),
        ),
      ),
    getRelatedProducts: (urlKey: string) =>
      ask('relatedProducts', () => send(requests.getRelatedProducts, urlKey, storeCode())),
    getPromoVoucher: (voucherCode: string) =>
      ask('promoVoucher', () => send(requests.getPromoVoucherDetail, voucherCode)),
    getVoucherRemaining: (voucherCode: string) =>
      ask('voucherRemaining', () => send(requests.remainingVoucher, voucherCode)),

    /** Asks once more for all that could not be had. */
    async askAgain() {
      await Promise.all([...failed.values()].map((again) => again()));
    },

    initProductDetailPage() {
      failed.clear();
      newest.forget();
      dispatch({ type: 'initPdp' });
    },
  };
}

export type ProductPageActions = ReturnType<typeof actions>;
