import type { RequestDefinition } from '@/http/define';
import { failedForNow, failureOf, failureText, isRefused, succeeded } from '@/http/outcome';
import { createReading } from '@/http/reading';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
import type { Sight } from '@/http/sight';
import { requests } from '@/shop/requests';
import { scanMark } from '@/shop/scanMark';
import type { Product } from '@/types/product';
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
  const product = createReading<Product>();
  const parts: { [Name in Kind]: ReturnType<typeof createReading<Answers[Name]>> } = {
    stock: createReading(),
    maxStock: createReading(),
    canDelivery: createReading(),
    relatedProducts: createReading(),
    promoVoucher: createReading(),
    voucherRemaining: createReading(),
  };
  const readings = [product, ...Object.values(parts)];
  /** Which questions the answers on the page were given to. */
  const answered = new Map<Kind, string>();
  /** Asks again for what could not be had, though another try may help. */
  const failed = new Map<Kind, () => unknown>();
  const setFailed = (name: Kind, again?: () => unknown) => {
    if (again) failed.set(name, again);
    else if (!failed.delete(name)) return;
    dispatch({ type: 'missing', kinds: [...failed.keys()] });
  };

  /**
   * An answer on the page stays while its own question is asked again, and if nobody answers; a
   * failure stays while the page asks again by itself.
   */
  function ask<Name extends Kind, Values extends unknown[]>(
    name: Name,
    definition: RequestDefinition<Values, Answers[Name]>,
    values: Values,
  ) {
    const question = JSON.stringify(values);
    const stays = answered.get(name) === question;
    setFailed(name);
    if (!stays) {
      answered.delete(name);
      dispatch({ type: `${name}Request` } as ProductPageAction);
    }
    return parts[name].ask({
      ask: () => send(definition, ...values),
      isThere: (response) => !failedForNow(response),
      show(response, isAwaited) {
        const mayPass = failedForNow(response);
        setFailed(name, mayPass ? () => ask(name, definition, values) : undefined);
        // A refusal is an answer.
        if (!mayPass) answered.set(name, question);
        const data = succeeded(response) && response.data?.data;
        if (data) dispatch({ type: `${name}Success`, data } as ProductPageAction);
        else if (!mayPass || (isAwaited && !stays)) {
          const error = failureText(response);
          dispatch({ type: `${name}Failure`, error, mayPass } as ProductPageAction);
        }
      },
    });
  }

  return {
    /** Gives the reason when the product can't be had. */
    async getProductDetail(key: string, isScanned?: boolean) {
      dispatch({ type: 'request' });
      const response = await product.ask({
        ask: () => send(requests.getProductDetail, key, storeCode(), scanMark(isScanned)),
        show(answer, isAwaited) {
          const data = succeeded(answer) && answer.data?.data;
          const headerDate = serverTime(answer.headers);
          if (data) dispatch({ type: isAwaited ? 'success' : 'renewal', data, headerDate });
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
    /** Asks what the product costs by now. All that is shown stays until the answer is there. */
    renewProduct: product.renew,
    follow(sight: Sight) {
      const ends = readings.map(({ follow }) => follow(sight));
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

    /** Asks once more for all that could not be had, for the shopper who wants that. */
    askAgain() {
      for (const again of [...failed.values()]) again();
    },

    initProductDetailPage() {
      failed.clear();
      answered.clear();
      for (const { forget } of readings) forget();
      dispatch({ type: 'initPdp' });
    },
  };
}

export type ProductPageActions = ReturnType<typeof actions>;
