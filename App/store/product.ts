import type { ApiEnvelope } from '@/types/api';
import type { ProductPage } from '@/types/catalogue';
import type { ProductListItem } from '@/types/product';
import { noFields, storeRecord, withCallback, withData, withErr, withPayload } from './storeRecord';

type ListAnswer = ApiEnvelope<ProductListItem[]>;

const pageOf = (body: ListAnswer | null) => ({ page: body?.data ?? [], total: body?.total ?? 0 });

const fetchingState = { fetching: true, payload: null, err: null };
const setError = (_: unknown, { err }: { err?: string }) => ({ fetching: false, err });

/** These values are part of the action, but the sagas read `productHandler` instead. */
const listValues = (
  keyword?: string,
  from?: number,
  size?: number,
  sort?: string,
  brands?: string[],
  colors?: string[],
  minimumPrice?: string,
  maximumPrice?: string,
  storeCode?: string,
) => ({ keyword, from, size, sort, brands, colors, minimumPrice, maximumPrice, storeCode });

const dealValues = (
  typeAnniv?: string,
  category?: string,
  size?: number,
  keyword?: string,
  from?: number,
  sort?: string,
  brands?: string[],
  colors?: string[],
  minimumPrice?: string,
  maximumPrice?: string,
  storeCode?: string,
) => ({
  typeAnniv,
  category,
  ...listValues(keyword, from, size, sort, brands, colors, minimumPrice, maximumPrice, storeCode),
});

const product = storeRecord(
  {
    productScanData: null as ProductPage | null,
    productScanFetching: false,
    productScanErr: null as string | null,
    productRecomendation: null as ProductListItem[] | null,
    fetchingProductRecomendation: false,
    productRecomendationErr: null as string | null,
    /** Shared by the catalogue, best-deal and clearance lists. */
    fetching: false,
    payload: null as ProductListItem[] | null,
    data: null,
    total: null as number | null,
    bestDealPayload: null as ProductListItem[] | null,
    bestDealPayloadTotal: null as number | null,
    clearanceSellPayload: null as ProductListItem[] | null,
    clearanceSellPayloadTotal: null as number | null,
    productJourney: null as unknown,
    err: null as string | null | undefined,
    /** Asks the catalogue's list to scroll to its top. */
    productScroll: false,
  },
  (define) => ({
    productScanRequest: define(withCallback<{ sku: string }, ProductPage>, {
      productScanFetching: true,
      productScanErr: null,
      productScanData: null,
    }),
    productScanSuccess: define(withData<ProductPage>, (_, { data }) => ({
      productScanFetching: false,
      productScanData: data,
    })),
    productScanFailure: define(withErr, (_, { err }) => ({
      productScanFetching: false,
      productScanErr: err,
      productScanData: null,
    })),

    productRecomendationNewRetailRequest: define((data?: unknown) => ({ data }), {
      fetchingProductRecomendation: true,
      productRecomendationErr: null,
      productRecomendation: null,
    }),
    productRecomendationNewRetailSuccess: define(withData<ProductListItem[]>, (_, { data }) => ({
      fetchingProductRecomendation: false,
      productRecomendation: data,
    })),
    productRecomendationNewRetailFailure: define(withErr, (_, { err }) => ({
      fetchingProductRecomendation: false,
      productRecomendationErr: err,
      productRecomendation: null,
    })),

    productScrollInit: define(noFields, { productScroll: false }),

    // Offered to code added by a build: the app itself uses none of these.
    productReset: define(noFields, { fetching: false, payload: null, err: null }),
    productRequest: define((companyCode?: string) => ({ companyCode }), fetchingState),
    productSuccess: define(withPayload<ListAnswer | null>, (_, { payload }) => {
      const { page, total } = pageOf(payload);
      return { fetching: false, payload: page, total, data: null, err: null };
    }),
    productServer: define((category?: string, ...values: Parameters<typeof listValues>) => ({
      category,
      ...listValues(...values),
    })),
    productFailure: define((err?: string) => ({ err }), setError),
    productByKeywordServer: define(listValues),
    productByKeywordRequest: define(noFields, fetchingState),
    productByGtinServer: define((gtin: string) => ({ gtin })),

    productBestDealRequest: define(dealValues, { fetching: true, bestDealPayload: null }),
    productBestDealSuccess: define(withPayload<ListAnswer | null>, (_, { payload }) => {
      const { page, total } = pageOf(payload);
      return { fetching: false, bestDealPayload: page, bestDealPayloadTotal: total };
    }),
    productBestDealFailure: define((err?: string) => ({ err }), setError),
    productClearanceRequest: define(dealValues, { fetching: true, clearanceSellPayload: null }),
    productClearanceSuccess: define(withPayload<ListAnswer | null>, (_, { payload }) => {
      const { page, total } = pageOf(payload);
      return { fetching: false, clearanceSellPayload: page, clearanceSellPayloadTotal: total };
    }),
    productClearanceFailure: define((err?: string) => ({ err }), setError),

    productSaveJourney: define(withData<unknown>, (_, { data }) => ({ productJourney: data })),
    productScroll: define(noFields, { productScroll: true }),
  }),
);

export const { INITIAL_STATE, reducer, types: ProductTypes } = product;
export default product.creators;
