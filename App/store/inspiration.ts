import type { Inspiration } from '@/types/inspiration';
import { createSlice, none, withData, withErr } from './slice';

const inspiration = createSlice(
  { fetching: false, data: null as Inspiration[] | null, err: null as string | null },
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
    inspirationInit: define(none, { data: null, err: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: InspirationTypes } = inspiration;
export default inspiration.creators;
