import { useRef, useState } from 'react';
import { succeeded } from '@/library/http/outcome';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type { AppNavigationObject } from '@/navigation/params';
import { useAppDispatch } from '@/store/hooks';
import PrevSearchActions from '@/store/prevSearch';
import { openResult } from './openResult';
import { reportSearch } from './reportSearch';
import { originOf, resultOf } from './searchRoutes';

/** Opens what a keyword leads to. Only the newest keyword does, while its page is still in front. */
export function useKeywordSearch(navigation: AppNavigationObject) {
  const dispatch = useAppDispatch();
  const newest = useRef(0);
  const [isSearching, setIsSearching] = useState(false);

  const search = async (keyword: string, campaign?: string, isSuggestion = false) => {
    newest.current += 1;
    const turn = newest.current;
    setIsSearching(true);

    const redirect = await send(requests.getPageRedirect, keyword);
    const pageRedirect = (succeeded(redirect) && redirect.data?.data?.pageRedirect) || '';
    const itmData = originOf(keyword, campaign);
    reportSearch({ keyword, itmData, isSuggestion, pageRedirect });
    dispatch(PrevSearchActions.prevSearchAdd(keyword));

    const [path] = pageRedirect.split('?');
    const page = path ? await send(requests.getStaticDetail, path) : null;
    if (turn !== newest.current) return;
    setIsSearching(false);
    const result = resultOf(keyword, page && succeeded(page) ? page.data?.data : null);
    if (result && navigation.isFocused()) openResult(result, itmData);
  };

  /** The shopper types on: what was searched for opens nothing any more. */
  const cancel = () => {
    newest.current += 1;
    setIsSearching(false);
  };

  return { search, cancel, isSearching };
}
