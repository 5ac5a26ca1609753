import type { Campaign } from '@/types/campaign';
import { storeRecord, withData, withErr } from './storeRecord';

const article = storeRecord(
  {
    fetching: false,
    data: null as Campaign | null,
    success: false,
    err: null as string | null,
  },
  (define) => ({
    articleRequest: define(withData<{ url_key: string }>, {
      fetching: true,
      err: null,
      success: false,
    }),
    articleSuccess: define(withData<Campaign>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
      success: true,
    })),
    articleFailure: define(withErr, (_, { err }) => ({ fetching: false, err, success: false })),
  }),
);

export const { INITIAL_STATE, reducer, types: ArticleTypes } = article;
export default article.creators;
