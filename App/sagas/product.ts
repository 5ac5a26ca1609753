import { answered, CONNECTION_FAILURE, failedForNow, refused } from '@/http/outcome';
import ProductActions from '@/store/product';
import ProductHandlerActions from '@/store/productHandler';
import type { RootState } from '@/store/records';
import type { ApiEnvelope, ApiResponse } from '@/types/api';
import type { ProductListItem } from '@/types/product';
import { baseListen, dispatchedExternally, overrideFailureText } from './workers';

const NOT_FOUND = 'Maaf, produk yang Anda cari tidak ditemukan';

interface ListAnswer {
  body: ApiEnvelope<ProductListItem[]> | null;
  handler?: RootState['productHandler'];
}

/** A failure that may pass is called "NETWORK_ERROR"; any other means that there is no product. */
const notFound = <Answer>(response: ApiResponse<Answer>) =>
  overrideFailureText(response, failedForNow(response) ? 'NETWORK_ERROR' : NOT_FOUND);

/** The reducer reads the products and the total from the whole response body. */
function listAnswer(
  response: ApiResponse<ProductListItem[]>,
  handler?: RootState['productHandler'],
): ApiResponse<ListAnswer> {
  const { data: body, ...rest } = notFound(response);
  return { ...rest, data: { ...body, data: { body, handler } } };
}

const listed = ({ body, handler }: ListAnswer) => [
  ProductActions.productSuccess(body),
  ...(handler?.fetchFilter ? [ProductHandlerActions.productHandlerSetFilterSuccess()] : []),
  ...(handler?.fetchSort ? [ProductHandlerActions.productHandlerSetSortSuccess()] : []),
];

const failure = (text: string) => ProductActions.productFailure(text || undefined);

// These requests fill the same list, so only the last one counts.
const byCategory = dispatchedExternally([
  ProductActions.productRequest,
  ProductActions.productServer,
]);
const byKeyword = dispatchedExternally([
  ProductActions.productByKeywordRequest,
  ProductActions.productByKeywordServer,
]);
const byGtin = dispatchedExternally([ProductActions.productByGtinServer]);

export const productWatchers = [
  baseListen(
    byCategory,
    {
      ask: async (
        api,
        request,
        { categoryDetail: { data: category, searchKeyword }, ...state },
      ) => {
        if (!category) return refused('');
        const list = state.productHandler;
        const response = await api.getProductByCategory(
          category.url_key ?? '',
          searchKeyword,
          list.from,
          list.size,
          list.sortType,
          list.brands,
          list.colors,
          list.canGoSend || '',
          list.minPrice,
          list.maxPrice,
          category.is_rule_based === '1',
          category.category_id ?? '',
          '',
          list.labels,
          'companyCode' in request ? request.companyCode : undefined,
        );
        return listAnswer(response, list);
      },
      success: listed,
      failure,
      otherwise: '',
    },
    [ProductActions.productReset, ...byKeyword, ...byGtin],
  ),
  baseListen(
    byKeyword,
    {
      ask: async (api, _request, { categoryDetail, productHandler: list }) => {
        if (!categoryDetail.data) return refused('');
        const response = await api.getProductByKeyword(
          categoryDetail.searchKeyword,
          list.from,
          list.size,
          list.sortType,
          list.brands,
          list.colors,
          list.minPrice,
          list.maxPrice,
          '',
          list.labels,
          list.canGoSend,
        );
        return listAnswer(response, list);
      },
      success: listed,
      failure,
      otherwise: '',
    },
    [ProductActions.productReset, ...byCategory, ...byGtin],
  ),
  baseListen(
    byGtin,
    {
      ask: async (api, { gtin }, { search }) =>
        listAnswer(await api.getProductByGtin(gtin, { gtin, filter: '', ...search.data })),
      success: listed,
      failure: () => ProductActions.productFailure(),
    },
    [ProductActions.productReset, ...byCategory, ...byKeyword],
  ),

  baseListen(ProductActions.productScanRequest, {
    ask: async (api, { data }) => {
      const response = notFound(await api.getProductScan(data));
      const first = response.data?.data?.products?.[0];
      const isSold = first && (first.is_extended !== 0 || first.status_retail !== 0);
      return response.ok && !response.data?.error && !isSold ? refused(NOT_FOUND) : response;
    },
    success: ProductActions.productScanSuccess,
    failure: ProductActions.productScanFailure,
  }),
  baseListen(ProductActions.productRecomendationNewRetailRequest, {
    ask: async (api, _request, { auth, storeNewRetail }) => {
      if (!auth.user) return answered({ items: [], total: 0 });
      const response = await api.getCartRelatedProduct({
        customer_id: auth.user.customer_id,
        store: storeNewRetail.data,
      });
      const { items, total } = response.data?.data ?? {};
      return items?.length && total ? response : refused(CONNECTION_FAILURE);
    },
    success: ({ items = [] }) => ProductActions.productRecomendationNewRetailSuccess(items),
    failure: ProductActions.productRecomendationNewRetailFailure,
  }),
];
