import type { Inspiration } from '@/types/content';
import { createSlice, withData, withErr } from './slice';

const inspiration = createSlice(
  { fetching: false, data: null as Inspiration[] | null },
  (define) => ({
    inspirationServer: define((storeCode?: string, companyCode?: string) => ({
      storeCode,
      companyCode,
    })),
    inspirationSuccess: define(withData<Inspiration[]>, (_, { data }) => ({
      fetching: false,
      data,
    })),
    inspirationFailure: define(withErr, { fetching: false }),
  }),
);

export const { INITIAL_STATE, reducer, types: InspirationTypes } = inspiration;
export default inspiration.creators;
