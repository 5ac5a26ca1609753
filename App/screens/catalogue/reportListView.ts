import type { TrackingOrigin } from '@/navigation/params';
import { eventType, logEvent, trackMixpanel } from '@/shop/analytics';

/** Reports to analytics that a shopper sees the list of this category or keyword. */
export function reportListView(name: string, itmData: TrackingOrigin) {
  const { itm_campaign = '', itm_source = '', itm_uid } = itmData;
  trackMixpanel(eventType.VIEW_PCP, {
    Name: name,
    'ITM Campaign': itm_campaign,
    'ITM Source': itm_source,
    ...(itm_uid && { 'ITM UID': itm_uid }),
  });
  if (name) logEvent('af_list_view', { af_content_type: name });
}
