import { useState } from 'react';
import { createNewest } from '@/basics/newest';
import { decodeText } from '@/basics/urls';
import { succeeded } from '@/http/outcome';
import { send } from '@/http/send';
import type { AppNavigationObject } from '@/navigation/params';
import { requests } from '@/shop/requests';
import { useAppDispatch } from '@/store/hooks';
import PrevSearchActions from '@/store/prevSearch';
import { openResult } from './openResult';
import { reportSearch } from './reportSearch';
import { resultOf, searchOrigin } from './searchRoutes';

/**
 * Opens the page that a keyword leads to. Only the newest search opens a page, and only while the
 * search page is in front.
 */
export function useKeywordSearch(navigation: AppNavigationObject, referrerPage?: string) {
  const dispatch = useAppDispatch();
  const [newest] = useState(createNewest);
  const [isSearching, setIsSearching] = useState(false);

  const lookUp = async (keyword: string, campaign?: string, isSuggestion = false) => {
    const redirect = await send(requests.getPageRedirect, keyword);
    const pageRedirect = (succeeded(redirect) && redirect.data?.data?.pageRedirect) || '';
    const itmData = searchOrigin(keyword, campaign);
    reportSearch({ keyword, itmData, isSuggestion, pageRedirect });
    dispatch(PrevSearchActions.prevSearchAdd(keyword));

    // A path of the web site.
    const path = decodeText(pageRedirect.split('?')[0] ?? '');
    const page = path ? await send(requests.getStaticDetail, path) : null;
    const staticPage = page && succeeded(page) ? page.data?.data : null;
    return { result: resultOf(keyword, staticPage, referrerPage), itmData };
  };

  const search = async (...query: Parameters<typeof lookUp>) => {
    setIsSearching(true);
    const answer = await newest.answer(lookUp(...query));
    if (!answer) return;
    setIsSearching(false);
    if (answer.result && navigation.isFocused()) openResult(answer.result, answer.itmData);
  };

  /** The shopper types on, so the search under way must not open a page. */
  const cancel = () => {
    newest.forget();
    setIsSearching(false);
  };

  return { search, cancel, isSearching };
}
