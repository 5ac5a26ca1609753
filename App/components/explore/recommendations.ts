import {
  eventName,
  pageTypeHelper,
  type RecommendationEvent,
  templateType,
  trackClickEvent,
} from '@/shop/analytics';
import type { Id } from '@/types/readers';
import type {
  RecommendationAnswer,
  RecommendationModule,
  RecommendationOrigin,
} from '@/types/recommendation';

/** The page that shows the recommendations. */
export interface RecommendationHost {
  /** The home tab: two columns. */
  home?: boolean;
  /** A promotion page, and its name. */
  fromZimo?: boolean;
  micrositeName?: string;
  /** Below the wishlist. */
  fromWishlist?: boolean;
  /** The name of the page, and of the one before it. */
  page?: string;
  referrerPage?: string;
}

/** The first module of the service's answer that holds recommendations. */
export const recommendedModule = (answer?: Partial<RecommendationAnswer> | null) =>
  answer?.data_module?.find(({ module_name }) => module_name.toLowerCase().includes('recommend'));

/** The tracking origins of the products in the three tabs. */
export function recommendationOrigins({
  fromZimo,
  micrositeName = '',
  fromWishlist,
}: RecommendationHost) {
  const place = fromZimo ? `microsite-${micrositeName}` : 'homepage';
  const recommendedPlace = fromWishlist && !fromZimo ? 'wishlist' : place;
  const itm_campaign = fromZimo
    ? micrositeName
    : `${fromWishlist ? 'wishlist' : 'homepage'}-product-recommendation`;
  return {
    recommended: { itm_campaign, itm_source: `product-recommendation-${recommendedPlace}` },
    lastSeen: { itm_campaign, itm_source: `product-last-seen-${place}` },
    wishlist: { itm_campaign, itm_source: `product-wishlist-${place}` },
  };
}

/** The event that reports the block to the recommendation service. */
export const blockEvent = (
  { fromZimo, page, referrerPage }: RecommendationHost,
  { module_id, module_name }: RecommendationModule,
  journeyMetadata: unknown,
  userId?: Id,
): RecommendationEvent => ({
  userId,
  pageType: pageTypeHelper(fromZimo ? 'microsite' : page),
  moduleId: module_id,
  moduleName: module_name,
  journeyMetadata,
  templateType: templateType.CAROUSEL,
  fromPage: fromZimo ? 'homepage' : referrerPage,
});

/** The data that every event about a recommended product includes. */
export const recommendationData = (
  { page, referrerPage }: RecommendationHost,
  { module_id, module_name }: RecommendationModule,
  journeyMetadata?: unknown,
): RecommendationOrigin => ({
  variation: 'Vue',
  from: page,
  referrerPage,
  types: 'special-recommendation',
  moduleName: module_name,
  moduleId: module_id,
  journeyMetadata: journeyMetadata ?? {},
});

export const reportSwipe = (event: RecommendationEvent, direction: 'right' | 'left') =>
  trackClickEvent({
    ...event,
    eventName: direction === 'right' ? eventName.RIGHT_SWIPE : eventName.LEFT_SWIPE,
  });
