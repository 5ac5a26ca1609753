import TileStrip from '@/components/content/TileStrip';
import { tileListParams } from '@/components/explore/tileLinks';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { openContent } from '@/navigation/openContent';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { dimensions } from '@/theme';
import type { CmsTile } from '@/types/content';

const WIDTH = dimensions.width / 3.5;

function open(tile: CmsTile) {
  trackMixpanel(eventType.KOLEKSI_BRAND_MONDAVIO, { Name: tile.title ?? tile.url_key ?? 'none' });
  openContent({ dir: tile.dir, address: tile.target_link, params: tileListParams(tile, '') });
}

/** The brands that the shop sells, by their logos. */
export default function BrandCollection() {
  const { data, isLoading } = useSectionData(requests.getCmsBlockDetail, ['koleksi-brand']);
  if (isLoading) return <SectionPlaceholder />;
  if (!data?.content?.length) return null;
  return (
    <Section title={data.layout_title}>
      <TileStrip
        isUntitled
        rows={2}
        tiles={data.content}
        width={WIDTH}
        height={WIDTH}
        onPress={open}
      />
    </Section>
  );
}
