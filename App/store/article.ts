import type { ArticlePage } from '@/types/content';
import { createSlice } from './slice';

const article = createSlice(
  {
    fetching: false,
    data: null as ArticlePage | null,
    success: false,
    err: null as string | null,
  },
  (define) => ({
    articleRequest: define((data: { url_key: string }) => ({ data }), {
      fetching: true,
      err: null,
      success: false,
    }),
    articleSuccess: define(
      (data: ArticlePage) => ({ data }),
      (_, { data }) => ({ fetching: false, data, err: null, success: true }),
    ),
    articleFailure: define(
      (err: string) => ({ err }),
      (_, { err }) => ({ fetching: false, err, success: false }),
    ),
  }),
);

export const { INITIAL_STATE, reducer, types: ArticleTypes } = article;
export default article.creators;
