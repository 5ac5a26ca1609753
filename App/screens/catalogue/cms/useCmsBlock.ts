import { useEffect, useMemo, useState } from 'react';
import AppConfig from '@/config/AppConfig';
import { joinAddress, roots } from '@/http/send';
import { useRequest } from '@/http/useRequest';
import { requests } from '@/shop/requests';

/** Loads the editors' content for the list of a category. Without `urlKey` it loads nothing. */
export function useCmsBlock(urlKey = '', companyCode = '', from = '') {
  const root = from === 'klom' ? AppConfig.pravoUrl : roots.api;
  const company = companyCode === 'ZBT' ? 'orv' : '';
  const request = useMemo(
    () => ({ ...requests.getCmsBlockDetail, root: joinAddress(root, company) }),
    [root, company],
  );
  const { ask, data, error, isRefused, fetching } = useRequest(request, { isRetried: true });
  const [answeredKey, setAnsweredKey] = useState('');

  useEffect(() => {
    if (!urlKey) return;
    let isNewest = true;
    ask(urlKey.replace(/\.html$/, '')).then(() => {
      if (isNewest) setAnsweredKey(urlKey);
    });
    return () => {
      isNewest = false;
    };
  }, [ask, urlKey]);

  /** `isKnown`: the back end has answered. Without `data`, there is no block. */
  return { data, fetching, isKnown: answeredKey === urlKey && (!error || isRefused) };
}
