import { refusalWith } from '@/http/outcome';
import ProductHandlerActions from '@/store/external/productHandler';
import ProductActions from '@/store/product';
import type { RootState } from '@/store/records';
import type { ApiEnvelope, ApiResponse } from '@/types/api';
import type { ProductListItem } from '@/types/product';
import { withProductFailure } from '../product';
import { baseListen } from '../workers';

interface ListAnswer {
  body: ApiEnvelope<ProductListItem[]> | null;
  handler?: RootState['productHandler'];
}

/** The reducer reads the products and the total from the whole response body. */
function listAnswer(
  response: ApiResponse<ProductListItem[]>,
  handler?: RootState['productHandler'],
): ApiResponse<ListAnswer> {
  const { data: body, ...rest } = withProductFailure(response);
  return { ...rest, data: { ...body, data: { body, handler } } };
}

const actionsOf = ({ body, handler }: ListAnswer) => [
  ProductActions.productSuccess(body),
  ...(handler?.fetchFilter ? [ProductHandlerActions.productHandlerSetFilterSuccess()] : []),
  ...(handler?.fetchSort ? [ProductHandlerActions.productHandlerSetSortSuccess()] : []),
];

const failure = (text: string) => ProductActions.productFailure(text || undefined);

/** These requests fill the same list, so only the last one counts. */
const sameList = [
  ProductActions.productReset,
  ProductActions.productRequest,
  ProductActions.productServer,
  ProductActions.productByKeywordRequest,
  ProductActions.productByKeywordServer,
  ProductActions.productByGtinServer,
];

export const externalProductWatchers = [
  baseListen(
    [ProductActions.productRequest, ProductActions.productServer],
    {
      ask: async (
        api,
        request,
        { categoryDetail: { data: category, searchKeyword }, ...state },
      ) => {
        if (!category) return refusalWith('');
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
      success: actionsOf,
      failure,
      defaultFailureText: '',
    },
    sameList,
  ),
  baseListen(
    [ProductActions.productByKeywordRequest, ProductActions.productByKeywordServer],
    {
      ask: async (api, _request, { categoryDetail, productHandler: list }) => {
        if (!categoryDetail.data) return refusalWith('');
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
      success: actionsOf,
      failure,
      defaultFailureText: '',
    },
    sameList,
  ),
  baseListen(
    ProductActions.productByGtinServer,
    {
      ask: async (api, { gtin }, { search }) =>
        listAnswer(await api.getProductByGtin(gtin, { gtin, filter: '', ...search.data })),
      success: actionsOf,
      failure: () => ProductActions.productFailure(),
    },
    sameList,
  ),
];
