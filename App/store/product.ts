import type { ProductPage } from '@/types/catalogue';
import type { ProductListItem } from '@/types/product';
import { createSlice, none, withCallback, withData, withErr } from './slice';

const product = createSlice(
  {
    productRecomendation: null as ProductListItem[] | null,
    fetchingProductRecomendation: false,
    productRecomendationErr: null as string | null,
    /** The catalogue's list is asked to go back to its top. */
    productScroll: false,
  },
  (define) => ({
    productScanRequest: define(withCallback<{ sku: string }, ProductPage>),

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

    productScroll: define(none, { productScroll: true }),
    productScrollInit: define(none, { productScroll: false }),
  }),
);

export const { INITIAL_STATE, reducer, types: ProductTypes } = product;
export default product.creators;
