import { useState } from 'react';
import TileGrid from '@/components/content/TileGrid';
import Section from '@/components/kit/section/Section';
import { openContent } from '@/navigation/openContent';
import { useAppSelector } from '@/store/hooks';

export const OFFERS = 'promos_now';

/**
 * The stores' current offers. The first answer stays: other screens load other blocks into the same
 * record.
 */
export default function CurrentOffers() {
  const block = useAppSelector(({ zimo }) => zimo.dataCmsBlock);
  const [offers, setOffers] = useState(block?.content ?? []);
  const arrived = (block?.identifier?.includes(OFFERS) && block.content) || [];
  if (!offers.length && arrived.length) setOffers(arrived);
  if (!offers.length) return null;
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
