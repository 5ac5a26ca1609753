import { openContent } from '@/navigation/openContent';
import { itmSuperProperties } from '@/shop/analytics';
import type { CmsTile } from '@/types/content';
import type { CampaignPage } from '../../partProps';

/** What a tile's address searches for: "…?query=sofa+bed" → "sofa-bed". */
const termOf = ({ target_link = '', url_key = '' }: CmsTile) =>
  (target_link.split('=').at(-1) || url_key).replaceAll('+', '-');

export function openRoundTile(tile: CmsTile, { event, companyCode }: CampaignPage) {
  const { url_key, dir, target_link } = tile;
  const itm_campaign = event.toLowerCase();
  const itmData = {
    itm_source: `mini-category-${itm_campaign}-${termOf(tile)}`,
    itm_campaign,
  };
  itmSuperProperties(itmData);
  openContent({
    dir,
    address: target_link,
    params: { itemDetail: { data: { url_key, company_code: companyCode }, search: '' }, itmData },
  });
}
