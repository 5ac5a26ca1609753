import { lazyExtra } from '@/kit/loading/lazyExtra';

/** The home tab's sections below its menu. Their code is loaded when they are about to show. */
export const FavouriteCategories = lazyExtra(() => import('./categories/FavouriteCategories'));
export const Events = lazyExtra(() => import('@/components/deals/Events'));
export const SpecialOfferSection = lazyExtra(() => import('./offers/SpecialOfferSection'));
export const OfficialStore = lazyExtra(() => import('./offers/OfficialStore'));
export const ArticleSlider = lazyExtra(() => import('./articles/ArticleSlider'));
export const RoomInspirations = lazyExtra(() => import('./inspirations/RoomInspirations'));
export const CurrentOffer = lazyExtra(() => import('./offers/CurrentOffer'));
export const ShopTheLook = lazyExtra(() => import('@/components/shopTheLook/ShopTheLook'));
export const ExploreByTrending = lazyExtra(() => import('@/components/explore/ExploreByTrending'));
export const InspirationIdeas = lazyExtra(
  () => import('@/components/inspiration/InspirationIdeas'),
);
export const ExploreByCategory = lazyExtra(() => import('@/components/explore/ExploreByCategory'));
export const ReviewReminder = lazyExtra(() => import('./reviews/ReviewReminder'));
export const BrandCollection = lazyExtra(() => import('./categories/BrandCollection'));
export const HomeRecommendations = lazyExtra(() => import('./recommendations/HomeRecommendations'));
