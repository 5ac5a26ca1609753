import { failedBy, refusalWith, succeeded, successWith } from '@/http/outcome';
import type { PageSource } from '@/http/pagination';
import { send } from '@/http/send';
import { deviceDetails } from '@/platform/deviceDetails';
import { requests } from '@/shop/requests';
import type { CampaignComponent, CampaignTemplate } from '@/types/campaign';
import { type CampaignLink, isSisters } from './promo/campaignLink';

/** A part of the page, with the record of the campaign that came in the same answer. */
export interface CampaignEntry {
  key: string;
  part: CampaignComponent;
  template: CampaignTemplate;
  /** Incremented by each refresh, so that every part is mounted anew. */
  round: number;
}

export const NOT_FOUND = 'Promo Tidak Ditemukan';

/** The content platform's names for NWK, UVR and ZBT. */
export type Company = 'domvela' | 'mondavio' | 'orv';

/** The content platform has different pages for Android, for iOS and for each company. */
export const platformHeaders = (company: Company) => ({
  'user-platform': deviceDetails.system,
  'x-company-name': company,
});

export const campaignEntries = (
  template: CampaignTemplate,
  { round, page }: { round: number; page: number },
): CampaignEntry[] =>
  (template.template_components ?? []).map((part, index) => ({
    key: `${round} ${page} ${index}`,
    part,
    template,
    round,
  }));

type IsNew = boolean | string;

/** The parts of a promotion page, a page at a time. */
export function campaignPages(
  link: CampaignLink,
  isNew: () => IsNew | Promise<IsNew>,
): PageSource<CampaignEntry, CampaignEntry[]> {
  const request = {
    ...requests.getCampaign,
    headers: {
      'content-type': 'application/json',
      ...platformHeaders(isSisters(link) ? 'mondavio' : 'domvela'),
    },
  };
  const company = isSisters(link) ? 'UVR' : 'NWK';
  let round = 0;
  let isForNew: IsNew | Promise<IsNew> = true;
  return {
    ask: async (page) => {
      if (!page) {
        round += 1;
        // Decided once for all pages, as they must belong to the same campaign.
        isForNew = isNew();
      }
      const requestedRound = round;
      const { urlKey, date, time } = link;
      const response = await send(request, urlKey, company, page, await isForNew, date, time);
      if (!succeeded(response)) return failedBy(response);
      const [template = {}] = response.data?.data?.template ?? [];
      const entries = campaignEntries(template, { round: requestedRound, page });
      // A page without parts counts as missing: it may have some when it is requested again.
      return entries.length ? successWith(entries) : refusalWith(NOT_FOUND);
    },
    entriesOf: (entries) => entries,
    keyOf: ({ key }) => key,
    isLast: (entries) => !entries?.[0]?.template.has_more,
  };
}
