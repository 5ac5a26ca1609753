import type { RequestDefinition } from '@/http/define';
import { failedForNow, failureOf, failureText, isRefused, succeeded } from '@/http/outcome';
import { createRefetcher } from '@/http/refetcher';
import type { ScreenFocus } from '@/http/screenFocus';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import { requests } from '@/shop/requests';
import { scanMark } from '@/shop/scanMark';
import type { Product } from '@/types/product';
import type { Id } from '@/types/readers';
import type { Answers, ProductPageAction, ProductRequestKind } from './productRecord';

interface Page {
  dispatch: (action: ProductPageAction) => void;
  /** The store the shopper is in, or an empty text. */
  storeCode: () => string;
}

/**
 * The requests of one product screen; build them once for each screen. Only the newest answer of
 * each kind is used, and none after the page was closed.
 */
export function createProductRequests({ dispatch, storeCode }: Page) {
  const product = createRefetcher<Product>();
  const partRefetchers: {
    [Name in ProductRequestKind]: ReturnType<typeof createRefetcher<Answers[Name]>>;
  } = {
    stock: createRefetcher(),
    maxStock: createRefetcher(),
    canDelivery: createRefetcher(),
    relatedProducts: createRefetcher(),
    promoVoucher: createRefetcher(),
    voucherRemaining: createRefetcher(),
  };
  const refetchers = [product, ...Object.values(partRefetchers)];
  /** For each answer on the page, the values that it was requested with, as JSON. */
  const answeredValues = new Map<ProductRequestKind, string>();
  /** Functions that retry the failed requests; only those that may then succeed. */
  const retries = new Map<ProductRequestKind, () => unknown>();
  const setRetry = (name: ProductRequestKind, retry?: () => unknown) => {
    if (retry) retries.set(name, retry);
    else if (!retries.delete(name)) return;
    dispatch({ type: 'missing', kinds: [...retries.keys()] });
  };

  /**
   * When the same values are requested again, the answer on the page stays until there is a new
   * one, even if the request fails. A failure stays while the page retries by itself.
   */
  function ask<Name extends ProductRequestKind, Values extends unknown[]>(
    name: Name,
    definition: RequestDefinition<Values, Answers[Name]>,
    values: Values,
  ) {
    const valuesKey = JSON.stringify(values);
    const isRepeated = answeredValues.get(name) === valuesKey;
    setRetry(name);
    if (!isRepeated) {
      answeredValues.delete(name);
      dispatch({ type: `${name}Request` } as ProductPageAction);
    }
    return partRefetchers[name].ask({
      ask: () => send(definition, ...values),
      isThere: (response) => !failedForNow(response),
      show(response, isAwaited) {
        const mayPass = failedForNow(response);
        setRetry(name, mayPass ? () => ask(name, definition, values) : undefined);
        // A refusal counts as an answer, too.
        if (!mayPass) answeredValues.set(name, valuesKey);
        const data = succeeded(response) && response.data?.data;
        if (data) dispatch({ type: `${name}Success`, data } as ProductPageAction);
        else if (!mayPass || (isAwaited && !isRepeated)) {
          const error = failureText(response);
          dispatch({ type: `${name}Failure`, error, mayPass } as ProductPageAction);
        }
      },
    });
  }

  return {
    /** Resolves to the reason if the product couldn't be loaded, else to null. */
    async getProductDetail(key: string, isScanned?: boolean) {
      dispatch({ type: 'request' });
      const response = await product.ask({
        ask: () => send(requests.getProductDetail, key, storeCode(), scanMark(isScanned)),
        show(answer, isAwaited) {
          const data = succeeded(answer) && answer.data?.data;
          const headerDate = serverTime(answer.headers);
          if (data) dispatch({ type: isAwaited ? 'success' : 'refetched', data, headerDate });
          else if (isAwaited)
            dispatch({
              type: 'failure',
              error: failureText(answer),
              isRefused: isRefused(answer),
            });
        },
      });
      return failureOf(response);
    },
    /** Loads the product again for its current price. The page doesn't change until the answer. */
    refetchProduct: product.refetch,
    follow(focus: ScreenFocus) {
      const ends = refetchers.map(({ follow }) => follow(focus));
      return () => {
        for (const end of ends) end();
      };
    },
    getProductStock: (sku: string, isScanned?: boolean) =>
      ask('stock', requests.getProductStock, [sku, storeCode(), scanMark(isScanned)]),
    getMaxStock: (sku: string, district: Id, isScanned?: boolean) =>
      ask('maxStock', requests.getMaxStock, [sku, district, storeCode(), scanMark(isScanned)]),
    getProductCanDelivery: (sku: string, district: Id, quantity: number, isScanned?: boolean) =>
      ask('canDelivery', requests.getProductCanDelivery, [
        sku,
        district,
        quantity,
        storeCode(),
        scanMark(isScanned),
      ]),
    getRelatedProducts: (urlKey: string) =>
      ask('relatedProducts', requests.getRelatedProducts, [urlKey, storeCode()]),
    getPromoVoucher: (voucherCode: string) =>
      ask('promoVoucher', requests.getPromoVoucherDetail, [voucherCode]),
    getVoucherRemaining: (voucherCode: string) =>
      ask('voucherRemaining', requests.remainingVoucher, [voucherCode]),

    /** Retries the failed requests at once, when the shopper taps a button for that. */
    retryFailed() {
      for (const retry of [...retries.values()]) retry();
    },

    initProductDetailPage() {
      retries.clear();
      answeredValues.clear();
      for (const { forget } of refetchers) forget();
      dispatch({ type: 'initPdp' });
    },
  };
}

export type ProductPageActions = ReturnType<typeof createProductRequests>;
