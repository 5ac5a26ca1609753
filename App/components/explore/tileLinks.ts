import type { CmsTile } from '@/types/content';

/** The word that a link ends with: "…?cat=meja+makan" → "meja-makan"; else the whole link. */
const wordOf = (link = '') => (link.split('=').at(-1) ?? '').replaceAll('+', '-');

/** What a category or brand of the home tab opens; `company` is whose list it is. */
export function miniCategory({ url_key, target_link }: CmsTile, company?: string) {
  const campaign = wordOf(target_link);
  return {
    itemDetail: {
      data: { url_key, ...(company !== undefined && { company_code: company }) },
      search: '',
    },
    itmData: { itm_campaign: campaign, itm_source: `mini-category-homepage-${campaign}` },
  };
}

/** "Kamar Tidur Utama" → "kamar-tidur-utama" */
export const titleCampaign = ({ title = '' }: CmsTile) => title.toLowerCase().replaceAll(' ', '-');
