import { noFields, storeRecord } from '../storeRecord';

const filters = {
  colors: [] as string[],
  brands: [] as string[],
  labels: [] as string[],
  maxPrice: '',
  minPrice: '',
  canGoSend: '',
  /** Filter values of the hosted search service. */
  algolia: {} as Record<string, unknown>,
  from: 0,
  size: 24,
};

const flags = {
  fetchFilter: false,
  filterErr: null as string | null | undefined,
  fetchSort: false,
  sortErr: null as string | null | undefined,
};

const MATCHING = 'matching';

/** Filters and sorting for `product`. The app's own lists keep theirs. */
const productHandler = storeRecord(
  { sortType: MATCHING, ...filters, ...flags, getMoreErr: null as string | null | undefined },
  (define) => ({
    productHandlerSetFilter: define(
      (
        colors: string[],
        minPrice: string,
        maxPrice: string,
        brands: string[],
        canGoSend: string,
        labels: string[],
        algolia: Record<string, unknown>,
        companyCode?: string,
      ) => ({ colors, minPrice, maxPrice, brands, canGoSend, labels, algolia, companyCode }),
      (_, { colors, minPrice, maxPrice, brands, canGoSend, labels, algolia }) => ({
        colors,
        minPrice,
        maxPrice,
        brands,
        canGoSend,
        labels,
        algolia,
      }),
    ),
    productHandlerSetFilterSuccess: define(noFields, { fetchFilter: false }),
    productHandlerSetFilterFailure: define(
      (err?: string) => ({ err }),
      (_, { err }) => ({ fetchFilter: false, filterErr: err }),
    ),
    productHandlerSetSort: define(
      (sortType: string) => ({ sortType }),
      (_, { sortType }) => ({ sortType, fetchSort: true, from: 0 }),
    ),
    productHandlerSetSortSuccess: define(noFields, { fetchSort: false }),
    productHandlerSetSortFailure: define(
      (err?: string) => ({ err }),
      (_, { err }) => ({ fetchSort: false, sortErr: err }),
    ),
    productHandlerGetMoreItemRequest: define(
      (from: number, companyCode?: string) => ({ from, companyCode }),
      (_, { from }) => ({ getMoreErr: null, from }),
    ),
    productHandlerGetMoreItemFailure: define(
      (err?: string) => ({ err }),
      (_, { err }) => ({ getMoreErr: err }),
    ),
    productHandlerGetMoreItemSuccess: define(noFields),
    productHandlerInit: define(noFields, filters),
    productHandlerResetFrom: define(noFields, { from: 0 }),
    productHandlerReset: define(noFields, { sortType: MATCHING, ...filters, ...flags }),
  }),
);

export const { INITIAL_STATE, reducer, types: ProductHandlerTypes } = productHandler;
export default productHandler.creators;
