import type { ComponentType } from 'react';
import { entryOf } from '@/basics/entryOf';
import ExploreByProductRecommendation from '@/components/explore/ExploreByProductRecommendation';
import InspirationIdeas from '@/components/inspiration/InspirationIdeas';
import type { CampaignPartProps } from '../partProps';
import CustomInspiration from './CustomInspiration';
import PromoBrand from './PromoBrand';
import TimeSlotPromo from './TimeSlotPromo';

const Ideas = ({ page: { micrositeName } }: CampaignPartProps) => (
  <InspirationIdeas fromZimo micrositeName={micrositeName} />
);

const Recommendations = ({ page }: CampaignPartProps) => (
  <ExploreByProductRecommendation
    fromZimo
    micrositeName={page.micrositeName}
    recommendationRes={page.recommendationRes}
    toggleWishlist={page.toggleWishlist}
  />
);

/** The kinds by `name`; any other shows nothing. */
const kinds: Partial<Record<string, ComponentType<CampaignPartProps>>> = {
  inspiration: Ideas,
  voucher: TimeSlotPromo,
  product: TimeSlotPromo,
  'product-and-voucher': TimeSlotPromo,
  'promo-brand': PromoBrand,
  'custom-inspiration': CustomInspiration,
  'product-recommendation': Recommendations,
};

/** Products on a campaign's page, in the form that editors have chosen. */
export default function TemplateProduct(props: CampaignPartProps) {
  const Kind = entryOf(kinds, props.part.name);
  return Kind && <Kind {...props} />;
}
