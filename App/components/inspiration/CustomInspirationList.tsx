import Section from '@/kit/section/Section';
import type { CustomInspirations } from '@/types/inspiration';
import CustomInspirationItem from './CustomInspirationItem';
import type { InspirationListProps } from './InspirationList';
import { type InspirationPlace, isShown } from './inspirationLinks';

export interface CustomInspirationListProps extends InspirationListProps, InspirationPlace {
  customInspirationData?: CustomInspirations;
  /** The key of the promotion page. */
  urlKey?: string;
}

/** Inspirations that editors have put on a promotion page. */
export default function CustomInspirationList(props: CustomInspirationListProps) {
  const { customInspirationData, event = '', renderCount, toggleWishlist, ...place } = props;
  const { title, inspiration_data = [] } = customInspirationData ?? {};
  const inspirations = inspiration_data.slice(0, renderCount || undefined).filter(isShown);
  if (!inspirations.length) return null;
  return (
    <Section title={!place.fromZimo && title}>
      {inspirations.map((inspiration, index) => (
        <CustomInspirationItem
          // biome-ignore lint/suspicious/noArrayIndexKey: editors may repeat an entry
          key={index}
          inspiration={inspiration}
          place={place}
          event={event}
          toggleWishlist={toggleWishlist}
        />
      ))}
    </Section>
  );
}
