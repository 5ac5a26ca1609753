import { cmsLayoutStyles } from '@/components/content/cmsLayoutStyles';
import TileStrip from '@/components/content/TileStrip';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { openContent } from '@/navigation/openContent';
import { eventType, itmSuperProperties, setItmOrigin, trackTap } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import type { CmsTile } from '@/types/content';
import { titleCampaign } from './tileLinks';

const STATUS_SHOWN = 10;

const { width, height } = cmsLayoutStyles.layoutImageFirstHome;

function open(tile: CmsTile) {
  const { title, url_key, dir, target_link } = tile;
  trackTap(eventType.BELANJA_BERDASARKAN_KATEGORI, { 'Page Title': title || url_key || 'Unknown' });
  const itmData = {
    itm_source: 'domvela-homepage-belanja-kategori',
    itm_campaign: titleCampaign(tile),
  };
  if (dir !== 'Browser') {
    itmSuperProperties(itmData);
    setItmOrigin(itmData.itm_source);
  }
  const itemDetail = { data: { url_key, company_code: 'NWK' }, search: '' };
  openContent({ dir, address: target_link, params: { itemDetail, itmData } });
}

/** The shop's categories as wide pictures. */
export default function ExploreByCategory() {
  const { data, isLoading } = useSectionData(requests.getCmsBlockDetail, [
    'explore-by-category-3-0',
  ]);
  if (isLoading) return <SectionPlaceholder />;
  if (Number(data?.status) !== STATUS_SHOWN || !data?.content?.length) return null;
  return (
    <Section title={data.layout_title}>
      <TileStrip tiles={data.content} width={width} height={height} onPress={open} />
    </Section>
  );
}
