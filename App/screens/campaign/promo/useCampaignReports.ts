import { useEffect } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { eventType, moengageViewMicrosite, trackMixpanel } from '@/shop/analytics';
import type { CampaignLink } from './campaignLink';

/** How long the page must be open to count as a visit, in milliseconds. */
const VISIT = 100;

/** Reports each visit of a promotion page to analytics. */
export function useCampaignReports({ urlKey, title, itmData }: CampaignLink) {
  const isInFront = useInFront();
  useEffect(() => {
    if (!isInFront || !itmData) return;
    moengageViewMicrosite(urlKey);
    const { itm_campaign, itm_source = 'none' } = itmData;
    if (!itm_campaign) return;
    const timer = setTimeout(
      () =>
        trackMixpanel(eventType.VIEW_MICROSITE, {
          Title: title,
          'ITM Source': itm_source,
          'ITM Campaign': itm_campaign,
        }),
      VISIT,
    );
    return () => clearTimeout(timer);
  }, [isInFront, urlKey, title, itmData]);
}
