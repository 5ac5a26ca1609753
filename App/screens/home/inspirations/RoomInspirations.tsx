import TileStrip from '@/components/content/TileStrip';
import { isShown } from '@/components/inspiration/inspirationLinks';
import { useOpenInspiration } from '@/components/inspiration/useOpenInspiration';
import Section from '@/kit/section/Section';
import { useAppSelector } from '@/store/hooks';
import { dimensions } from '@/theme';

const WIDTH = dimensions.width * 0.6;

/** Pictures of furnished rooms; a tap opens the products for a room. */
export default function RoomInspirations() {
  const allInspirations = useAppSelector(({ inspiration }) => inspiration.data);
  const open = useOpenInspiration('homepage');
  const inspirations = allInspirations?.filter(isShown);
  if (!inspirations?.length) return null;
  return (
    <Section title="Inspirasi Ruangan">
      <TileStrip
        isFilled
        tiles={inspirations.map((inspiration) => ({
          ...inspiration,
          title: inspiration.name,
          image: inspiration.small_banner_mobile,
        }))}
        width={WIDTH}
        height={(WIDTH * 510) / 656}
        onPress={open}
      />
    </Section>
  );
}
