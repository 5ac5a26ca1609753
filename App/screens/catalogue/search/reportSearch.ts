import type { TrackingOrigin } from '@/navigation/params';
import {
  eventType,
  getPeopleIncrement,
  logEvent,
  moengageSearch,
  setItmOrigin,
  trackMixpanel,
} from '@/shop/analytics';

interface Search {
  keyword: string;
  itmData: TrackingOrigin;
  /** The shopper has picked it from the suggestions. */
  isSuggestion: boolean;
  /** The page that the back end has for the keyword. */
  pageRedirect: string;
}

export function reportSearch({ keyword, itmData, isSuggestion, pageRedirect }: Search) {
  const { itm_source = '', itm_campaign = '', itm_term = '' } = itmData;
  const origin = { 'ITM Campaign': itm_campaign, 'ITM Source': itm_source, 'ITM Term': itm_term };
  setItmOrigin(itm_source);
  if (itm_campaign.includes('popular'))
    trackMixpanel(eventType.RECOMMENDATION_SEARCH_BUTTON, { Keyword: keyword, ...origin });
  getPeopleIncrement('# of Searches');
  trackMixpanel(eventType.SEARCH, {
    Keyword: keyword,
    'Search Results?': isSuggestion,
    'Redirect Result?': pageRedirect || false,
    ...origin,
    'Scan Barcode': false,
    'Search Suggestion?': isSuggestion,
  });
  logEvent('af_search', { af_search_string: keyword });
  moengageSearch(keyword);
}
