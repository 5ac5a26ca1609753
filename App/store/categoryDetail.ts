import type { CategoryDetail } from '@/types/catalogue';
import { createSlice, withData, withErr } from './slice';

const categoryDetail = createSlice(
  { fetching: false, data: null as CategoryDetail | null, err: null as string | null },
  (define) => ({
    categoryDetailRequest: define((urlKey: string) => ({ urlKey }), {
      fetching: true,
      err: null,
      data: null,
    }),
    categoryDetailSuccess: define(withData<CategoryDetail | null>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    categoryDetailFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
  }),
);

export const { INITIAL_STATE, reducer, types: CategoryDetailTypes } = categoryDetail;
export default categoryDetail.creators;
