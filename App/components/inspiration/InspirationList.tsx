import FailureView from '@/kit/page/FailureView';
import Section from '@/kit/section/Section';
import SectionPlaceholder from '@/kit/section/SectionPlaceholder';
import { useSectionData } from '@/kit/section/useSectionData';
import { ofCompany } from '@/shop/ofCompany';
import { requests } from '@/shop/requests';
import InspirationItem from './InspirationItem';
import { isShown } from './inspirationLinks';

export interface InspirationListProps {
  /** The page that shows the list, for analytics. */
  event?: string;
  /** The largest number of inspirations to show; by default, all are shown. */
  renderCount?: number;
  /** The list is on a promotion page, which has a title of its own. */
  fromZimo?: boolean;
  companyCode?: string;
  /** Shows the message that follows a change of the wishlist. */
  toggleWishlist?: (message: string) => void;
}

const sisterInspirations = ofCompany(requests.getInspirations, 'orv');

/** The shop's inspirations below each other. */
export default function InspirationList(props: InspirationListProps) {
  const { event = '', renderCount, fromZimo, companyCode, toggleWishlist } = props;
  const { data, isLoading, error, refresh } = useSectionData(
    companyCode === 'ZBT' ? sisterInspirations : requests.getInspirations,
    [''],
  );
  if (isLoading) return <SectionPlaceholder />;
  if (!data) return error ? <FailureView error={error} onRetry={refresh} /> : null;
  const inspirations = data.slice(0, renderCount || undefined).filter(isShown);
  if (!inspirations.length) return null;
  return (
    <Section title={!fromZimo && 'Ide & Inspirasi'}>
      {inspirations.map((inspiration) => (
        <InspirationItem
          key={inspiration.url_key}
          inspiration={inspiration}
          event={event}
          toggleWishlist={toggleWishlist}
        />
      ))}
    </Section>
  );
}
