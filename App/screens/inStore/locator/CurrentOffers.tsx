import TileGrid from '@/components/content/TileGrid';
import Section from '@/kit/section/Section';
import { openContent } from '@/navigation/openContent';
import type { CmsTile } from '@/types/content';

export default function CurrentOffers({ offers }: { offers: CmsTile[] }) {
  return (
    <Section title="Penawaran Saat Ini">
      <TileGrid
        tiles={offers}
        onPress={({ dir, target_link, url_key }) =>
          openContent({
            dir,
            address: target_link,
            params: { itemDetail: { data: { url_key }, search: '' } },
          })
        }
      />
    </Section>
  );
}
