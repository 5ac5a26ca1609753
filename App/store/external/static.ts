import type { StaticPage } from '@/types/content';
import { storeRecord, withData, withErr, withPayload } from '../storeRecord';

/** The app itself shows these pages in a web view instead. */
const staticPage = storeRecord(
  { fetching: false, payload: null as StaticPage | null, err: null as string | null },
  (define) => ({
    staticServer: define(withData<string>, { fetching: true }),
    staticSuccess: define(withPayload<StaticPage>, (_, { payload }) => ({
      fetching: false,
      payload,
    })),
    staticFailure: define(withErr, { fetching: false }),
  }),
);

export const { INITIAL_STATE, reducer, types: StaticTypes } = staticPage;
export default staticPage.creators;
