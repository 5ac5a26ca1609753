import type { Inspiration } from '@/types/inspiration';
import { noFields, storeRecord, withData, withErr } from './storeRecord';

const inspiration = storeRecord(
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
    inspirationInit: define(noFields, { data: null, err: null }),
  }),
);

export const { INITIAL_STATE, reducer, types: InspirationTypes } = inspiration;
export default inspiration.creators;
