import { entryOf } from '@/basics/entryOf';
import type { TrackingOrigin } from '@/navigation/params';
import { pageTypeVue, type RecommendationEvent, templateType } from '@/shop/analytics';
import type { Id } from '@/types/readers';
import type { RecommendationModule, RecommendationOrigin } from '@/types/recommendation';

export interface RecommendationPlace {
  /** The page that shows the block: "pdp", "pop-up", "pcp", "result", "wishlist". */
  from: string;
  /** What kind of block it is; "category" on category pages. */
  types?: string;
  campaign?: string;
  keyword?: string;
  device?: string;
  /** The module that the products come from. */
  recommendationRes?: Partial<RecommendationModule> | null;
  variantRecommendationData?: RecommendationOrigin;
  /** The page before this one. */
  referrerPage?: string;
}

const kindOf = (types: string) => {
  if (types === 'category') return '';
  return `-${types.toLowerCase().replace('_', '-') || 'related'}`;
};

/** The origin of a product that is opened from the block. */
export const blockOrigin = ({
  from,
  types = 'related',
  campaign,
  keyword = '',
  device = '',
}: RecommendationPlace): TrackingOrigin => ({
  itm_source: `product-recommendation${kindOf(types)}-${from}-domvela`,
  itm_campaign: campaign,
  keyword,
  itm_device: device,
});

const pageTypes: Record<string, RecommendationEvent['pageType']> = {
  'pop-up': pageTypeVue.POPUPCART,
  pcp: pageTypeVue.PCP,
  result: pageTypeVue.SEARCH,
};

/** The event that reports the block to the recommendation service. */
export const blockEvent = (place: RecommendationPlace, userId?: Id): RecommendationEvent => ({
  userId,
  pageType: entryOf(pageTypes, place.from) ?? pageTypeVue.PDP,
  moduleId: place.recommendationRes?.module_id,
  moduleName: place.recommendationRes?.module_name,
  journeyMetadata: place.variantRecommendationData?.journeyMetadata,
  templateType: templateType.CAROUSEL,
  fromPage: place.from === 'pop-up' ? 'pdp' : place.referrerPage,
});
