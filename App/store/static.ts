import type { StaticPage } from '@/types/content';
import { createSlice } from './slice';

const staticPage = createSlice(
  { fetching: false, payload: null as StaticPage | null, err: null as string | null },
  (define) => ({
    staticServer: define((data: string) => ({ data }), { fetching: true }),
    staticSuccess: define(
      (payload: StaticPage) => ({ payload }),
      (_, { payload }) => ({ fetching: false, payload }),
    ),
    staticFailure: define((err: string) => ({ err }), { fetching: false }),
  }),
);

export const { INITIAL_STATE, reducer, types: StaticTypes } = staticPage;
export default staticPage.creators;
