import ArticleActions from '@/store/article';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { articlesOf } from './articles';

/** The shop's articles; the home tab and their own page share them. */
export function useArticles() {
  const dispatch = useAppDispatch();
  const { data, err, fetching } = useAppSelector(({ article }) => article);
  return {
    articles: data && articlesOf(data),
    error: err,
    fetching,
    ask: () => dispatch(ArticleActions.articleRequest({ url_key: 'list-artikel' })),
  };
}
