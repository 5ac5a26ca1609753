import { createNewest } from '@/basics/newest';
import type { RequestDefinition } from '@/http/define';
import { failedForNow, failureOf, failureText, isRefused, succeeded } from '@/http/outcome';
import { createReading } from '@/http/reading';
import { send } from '@/http/send';
import { serverTime } from '@/http/serverTime';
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
  const newest = createNewest();
  const failed = new Map<
    Kind,
    { again: (isByItself: boolean) => Promise<void>; mayPass: boolean }
  >();
  const product = createReading<Product>();
  /** Which questions the answers on the page were given to. */
  const answered = new Map<Kind, string>();

  /** What may still be had by another try. */
  const missing = () => [...failed].flatMap(([name, { mayPass }]) => (mayPass ? name : []));

  const forgetFailure = (name: Kind) => {
    if (failed.delete(name)) dispatch({ type: 'missing', kinds: missing() });
  };

  /**
   * An answer on the page stays while its own question is asked again, and if nobody answers; a
   * failure stays while the page asks again by itself.
   */
  async function ask<Name extends Kind, Values extends unknown[]>(
    name: Name,
    definition: RequestDefinition<Values, Answers[Name]>,
    values: Values,
    isByItself = false,
  ) {
    const question = JSON.stringify(values);
    const stays = isByItself || answered.get(name) === question;
    if (!isByItself) forgetFailure(name);
    if (!stays) {
      answered.delete(name);
      dispatch({ type: `${name}Request` } as ProductPageAction);
    }
    const response = await newest.answer(send(definition, ...values), name);
    if (!response) return;
    const data = succeeded(response) && response.data?.data;
    if (data) {
      answered.set(name, question);
      dispatch({ type: `${name}Success`, data } as ProductPageAction);
      forgetFailure(name);
      return;
    }
    const mayPass = failedForNow(response);
    failed.set(name, { again: (byItself) => ask(name, definition, values, byItself), mayPass });
    dispatch({ type: 'missing', kinds: missing() });
    if (stays && mayPass) return;
    // A refusal is an answer.
    if (!mayPass) answered.set(name, question);
    const error = failureText(response);
    dispatch({ type: `${name}Failure`, error, mayPass } as ProductPageAction);
  }

  const askFailed = (isByItself: boolean) =>
    Promise.all([...failed.values()].map(({ again }) => again(isByItself)));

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
    follow: product.follow,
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
    askAgain: () => askFailed(false),
    /** The same by itself. Gives whether yet another try may help. */
    async retry() {
      await askFailed(true);
      return missing().length > 0;
    },

    initProductDetailPage() {
      failed.clear();
      answered.clear();
      newest.forget();
      product.forget();
      dispatch({ type: 'initPdp' });
    },
  };
}

export type ProductPageActions = ReturnType<typeof actions>;
