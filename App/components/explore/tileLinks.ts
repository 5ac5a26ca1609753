import type { CmsTile } from '@/types/content';

/** The word that a link ends with: "…?cat=meja+makan" → "meja-makan"; else the whole link. */
const wordOf = (link = '') => (link.split('=').at(-1) ?? '').replaceAll('+', '-');

/** The parameters for the list that a tile of the home tab opens; `company` is its company code. */
export function tileListParams({ url_key, target_link }: CmsTile, company?: string) {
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
