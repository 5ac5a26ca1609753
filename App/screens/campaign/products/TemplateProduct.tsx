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

/** Renders each kind of part, by its `name`; a part of any other kind shows nothing. */
const renderers: Partial<Record<string, ComponentType<CampaignPartProps>>> = {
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
  const Renderer = entryOf(renderers, props.part.name);
  return Renderer && <Renderer {...props} />;
}
