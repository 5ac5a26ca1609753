import {
  CONNECTION_FAILURE,
  failedForNow,
  refusalWith,
  succeeded,
  successWith,
} from '@/http/outcome';
import ProductActions from '@/store/product';
import type { ApiResponse } from '@/types/api';
import { baseListen, overrideFailureText } from './workers';

const NOT_FOUND = 'Maaf, produk yang Anda cari tidak ditemukan';

/** A failure that may pass is called "NETWORK_ERROR"; any other means that there is no product. */
export const withProductFailure = <Answer>(response: ApiResponse<Answer>) =>
  overrideFailureText(response, failedForNow(response) ? 'NETWORK_ERROR' : NOT_FOUND);

export const productWatchers = [
  baseListen(ProductActions.productScanRequest, {
    ask: async (api, { data }) => {
      const response = withProductFailure(await api.getProductScan(data));
      const firstProduct = response.data?.data?.products?.[0];
      const isSold =
        firstProduct && (firstProduct.is_extended !== 0 || firstProduct.status_retail !== 0);
      return response.ok && !response.data?.error && !isSold ? refusalWith(NOT_FOUND) : response;
    },
    success: ProductActions.productScanSuccess,
    failure: ProductActions.productScanFailure,
  }),
  baseListen(ProductActions.productRecomendationNewRetailRequest, {
    ask: async (api, _request, { auth, storeNewRetail }) => {
      if (!auth.user) return successWith({ items: [], total: 0 });
      const response = await api.getCartRelatedProduct({
        customer_id: auth.user.customer_id,
        store: storeNewRetail.data,
      });
      const { items, total } = response.data?.data ?? {};
      const isEmpty = succeeded(response) && !(items?.length && total);
      return isEmpty ? refusalWith(CONNECTION_FAILURE) : response;
    },
    success: ({ items = [] }) => ProductActions.productRecomendationNewRetailSuccess(items),
    failure: ProductActions.productRecomendationNewRetailFailure,
    isRetried: true,
  }),
];
