import { entryOf } from '@/basics/entryOf';
import { failedBy, refusalWith, succeeded, successWith } from '@/http/outcome';
import type { PageSource } from '@/http/pagination';
import { send } from '@/http/send';
import type { PageTarget } from '@/navigation/params';
import { ofCompany } from '@/shop/ofCompany';
import { requests } from '@/shop/requests';
import type { CampaignComponent, CampaignTemplate } from '@/types/campaign';
import {
  type CampaignEntry,
  type Company,
  campaignEntries,
  NOT_FOUND,
  platformHeaders,
} from '../campaignPages';

/** Stands for the missing parts of a campaign that has only a background. */
const noPart: CampaignComponent = { component: '' };

const isBackgroundOnly = ({ template_components, background, calendar_styles }: CampaignTemplate) =>
  !template_components?.length && Boolean(background || calendar_styles?.background_color);

const companies: Partial<Record<string, Company>> = { ZBT: 'orv', NWK: 'domvela' };

/** All parts of the campaign that a route key leads to, as a single page. */
export function routePages({
  url_key,
  data = {},
}: PageTarget): PageSource<CampaignEntry, CampaignEntry[]> {
  const company = entryOf(companies, data.company_code) ?? 'mondavio';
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
      const requestedPage = { round, page: 0 };
      const route = await send(getRoute, url_key ?? data.url_key ?? '');
      if (!succeeded(route)) return failedBy(route);
      const reference = route.data?.data?.reference_id;
      if (!reference) return refusalWith(NOT_FOUND);
      const campaign = await send(getCampaign, reference);
      if (!succeeded(campaign)) return failedBy(campaign);
      const [template = {}] = campaign.data?.data?.template ?? [];
      const parts = isBackgroundOnly(template) ? [noPart] : template.template_components;
      const entries = campaignEntries({ ...template, template_components: parts }, requestedPage);
      return entries.length ? successWith(entries) : refusalWith(NOT_FOUND);
    },
    entriesOf: (entries) => entries,
    keyOf: ({ key }) => key,
    isLast: () => true,
  };
}
