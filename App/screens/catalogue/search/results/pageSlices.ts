import type { CategoryDetail } from '@/types/catalogue';

export interface Payload {
  data?: unknown;
  /** Further products. */
  more?: unknown[];
}

type Change<State> = (payload: Payload, state: State) => { [Field in keyof State]?: unknown };

function slice<State extends object, Type extends string>(
  initialStates: State,
  cases: Record<Type, Change<State>>,
) {
  return {
    initialStates,
    cases,
    reducer(state: State, { type, ...payload }: { type: string } & Payload): State {
      const change = Object.hasOwn(cases, type) && cases[type as Type];
      return change ? ({ ...state, ...change(payload, state) } as State) : state;
    },
  };
}

const nothing = null as unknown;

const load = {
  request: () => ({ fetching: true, data: null, err: null }),
  success: ({ data }: Payload) => ({ fetching: false, data, err: null }),
  failure: ({ data }: Payload) => ({ fetching: false, data: null, err: data }),
};

const products = slice(
  {
    productScanData: nothing,
    productScanFetching: false,
    productScanErr: nothing,
    productRecomendation: nothing,
    fetchingProductRecomendation: false,
    productRecomendationErr: nothing,
    fetchingMoreProducts: false,
    fetching: false,
    payload: nothing,
    data: [] as unknown[],
    total: null as number | null,
    err: nothing,
  },
  {
    request: () => ({ fetching: true, err: null }),
    success({ data }) {
      const answer = (data ?? {}) as { products?: unknown[]; total?: number };
      return {
        fetching: false,
        err: null,
        data: answer.products ?? [],
        total: answer.total ?? 0,
      };
    },
    failure: ({ data }) => ({ fetching: false, err: data }),
    requestMoreProducts: () => ({ fetchingMoreProducts: true, err: null }),
    addMoreProducts: ({ more = [] }, { data }) => ({
      fetchingMoreProducts: false,
      err: null,
      data: [...data, ...more],
    }),
    productScanRequest: () => ({ productScanFetching: true, productScanErr: null }),
    productScanSuccess: ({ data }) => ({
      productScanFetching: false,
      productScanData: data,
      productScanErr: null,
    }),
    productScanFailure: ({ data }) => ({ productScanFetching: false, productScanErr: data }),
  },
);

const firstQuery = {
  sortType: 'matching',
  colors: [] as unknown[],
  brands: [] as unknown[],
  labels: [] as unknown[],
  maxPrice: '',
  minPrice: '',
  canGoSend: '',
  from: 0,
  size: 24,
  keyword: '',
  fetchFilter: false,
  filterErr: nothing,
  fetchSort: false,
  sortErr: nothing,
  getMoreErr: nothing,
};

const productsHandler = slice(firstQuery, {
  request: () => ({ fetchFilter: true, filterErr: null }),
  success: ({ data }) => ({ fetchFilter: false, filterErr: null, ...(data as object) }),
  failure: ({ data }) => ({ fetchFilter: false, filterErr: data }),
  reset: () => firstQuery,
});

const zimo = slice(
  {
    fetching: true,
    error: nothing,
    data: nothing,
    fetchingStatic: true,
    errorStatic: nothing,
    dataStatic: nothing,
    dataCmsBlock: nothing,
    dataCmsBlockPersistent: nothing,
    fetchingCmsBlock: false,
    errorCmsBlock: nothing,
    fetchingExploreByTrending: false,
    dataExploreByTrending: nothing,
    errorExploreByTrending: nothing,
    fetchingExploreByCategory: false,
    dataExploreByCategory: nothing,
    errorExploreByCategory: nothing,
  },
  {
    cmsBlockRequest: () => ({ fetchingCmsBlock: true, errorCmsBlock: null }),
    cmsBlockSuccess: ({ data }) => ({
      dataCmsBlock: data,
      errorCmsBlock: null,
      fetchingCmsBlock: false,
    }),
    failure: ({ data }) => ({ fetching: false, data: null, error: data }),
  },
);

export const slices = {
  products,
  categoryDetails: slice(
    { fetching: false, data: null as CategoryDetail | null, err: nothing },
    load,
  ),
  productsHandler,
  zimo,
  filter: slice({ fetching: false, data: [] as unknown, searchKeyword: '', err: nothing }, load),
};
