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
  const { ask, data, fetching } = useRequest(request);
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

  /** `isKnown`: the request has ended. Without `data`, there is no block, or it failed to load. */
  return { data, fetching, isKnown: answeredKey === urlKey };
}
