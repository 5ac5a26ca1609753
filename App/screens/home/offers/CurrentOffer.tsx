import CategoryHeaderDescription from '@/components/content/CategoryHeaderDescription';
import TileGrid from '@/components/content/TileGrid';
import { titleCampaign } from '@/components/explore/tileLinks';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { openContent } from '@/navigation/openContent';
import { deviceDetails } from '@/platform/deviceDetails';
import { eventType, itmSuperProperties, setItmOrigin, trackTap } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import type { CmsTile } from '@/types/content';

function open(tile: CmsTile) {
  const { title, url_key, company_code, dir, target_link } = tile;
  const itmData = {
    itm_source: 'domvela-homepage-penawaran-saat-ini',
    itm_campaign: titleCampaign(tile),
    itm_device: deviceDetails.system,
  };
  if (dir !== 'Browser') {
    itmSuperProperties(itmData);
    setItmOrigin(itmData.itm_source);
    trackTap(eventType.PENAWARAN_SAAT_INI, { Name: title || url_key });
  }
  openContent({
    dir,
    address: target_link,
    params: { itemDetail: { data: { url_key, company_code }, search: '' }, itmData },
  });
}

/** What the shop offers these days. */
export default function CurrentOffer() {
  const { data, isLoading } = useSectionData(requests.getCmsBlockDetail, ['current-offer-domvela']);
  if (isLoading) return <SectionPlaceholder />;
  if (!data) return null;
  const { layout_title, header_description = [], content = [] } = data;
  if (!header_description.length && !content.length) return null;
  return (
    <Section title={layout_title}>
      <CategoryHeaderDescription homepage headerdescription={header_description} />
      <TileGrid isUntitled tiles={content} onPress={open} />
    </Section>
  );
}
