import { createNewest } from '@/basics/newest';
import { failureText, isRefused, succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { requests } from '@/shop/requests';
import { scanMark } from '@/shop/scanMark';
import type { ApiResponse } from '@/types/api';
import type { Id } from '@/types/readers';
import type { Answers, Kind, ProductPageAction } from './productRecord';

interface Page {
  dispatch: (action: ProductPageAction) => void;
  /** The store the shopper is in, or an empty text. */
  storeCode: () => string;
}

/**
 * The requests of one product screen; build them once for each screen. Only the newest answer of
 * each kind is used, and none after the page was closed.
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
      dispatch({ type: 'failure', error, isRefused: isRefused(response) });
      return error;
    },
    getProductStock: (sku: string, isScanned?: boolean) =>
      ask('stock', () => send(requests.getProductStock, sku, storeCode(), scanMark(isScanned))),
    getMaxStock: (sku: string, district: Id, isScanned?: boolean) =>
      ask('maxStock', () =>
        send(requests.getMaxStock, sku, district, storeCode(), scanMark(isScanned)),
      ),
    getProductCanDelivery: (sku: string, district: Id, quantity: number, isScanned?: boolean) =>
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
