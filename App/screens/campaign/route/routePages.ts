import { ofCompany } from '@/library/http/ofCompany';
import { answered, failureOf, refused } from '@/library/http/outcome';
import type { PageSource } from '@/library/http/pages';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import type { ItemDetail } from '@/navigation/params';
import {
  type CampaignEntry,
  type Company,
  entriesOf,
  NOT_FOUND,
  platformHeaders,
} from '../campaignPages';

const companies: Partial<Record<string, Company>> = { ZBT: 'orv', NWK: 'domvela' };

/** All parts of the campaign that a route key leads to; they come at once. */
export function routePages({
  url_key = '',
  company_code = '',
}: NonNullable<ItemDetail['data']>): PageSource<CampaignEntry, CampaignEntry[]> {
  const company = companies[company_code] ?? 'mondavio';
  const { getStaticDetail, getCampaignById } = requests;
  const getRoute = company === 'orv' ? ofCompany(getStaticDetail, 'orv') : getStaticDetail;
  const getCampaign = {
    ...(company === 'orv' ? ofCompany(getCampaignById, 'orv') : getCampaignById),
    headers: platformHeaders(company),
  };
  let round = 0;
  return {
    ask: async () => {
      round += 1;
      const asked = round;
      const route = await send(getRoute, url_key);
      const reference = route.data?.data?.reference_id ?? '';
      const noRoute = failureOf(route);
      if (noRoute || !reference) return refused(noRoute ?? NOT_FOUND);
      const campaign = await send(getCampaign, reference);
      const failure = failureOf(campaign);
      if (failure) return refused(failure);
      const entries = entriesOf(campaign.data?.data, { round: asked, page: 0 });
      return entries.length ? answered(entries) : refused(NOT_FOUND);
    },
    entriesOf: (entries) => entries,
    keyOf: ({ key }) => key,
    isLast: () => true,
  };
}
