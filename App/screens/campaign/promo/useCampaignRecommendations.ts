import { useEffect, useEffectEvent } from 'react';
import { useRequest } from '@/http/useRequest';
import { pageTypeVue, trackPageView } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { useAppSelector } from '@/store/hooks';
import type { CampaignTemplate } from '@/types/campaign';

/** Recommended products, loaded when one of the newest parts of the page shows them. */
export function useCampaignRecommendations(template?: CampaignTemplate) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const { ask, data, error } = useRequest(requests.getRecommendations, { isRetried: true });
  const load = useEffectEvent(() => {
    trackPageView(customerId, pageTypeVue.MICROSITE, null, 'homepage');
    ask({ user_id: customerId, page_type: pageTypeVue.MICROSITE });
  });
  useEffect(() => {
    if (template?.template_components?.some(({ name }) => name === 'product-recommendation'))
      load();
  }, [template]);
  return data ?? (error ? {} : null);
}
