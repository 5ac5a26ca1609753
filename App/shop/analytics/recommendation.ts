import { eventCollector } from '@/platform/eventCollector';

export const pageTypeVue = {
  HOME: 'home',
  MICROSITE: 'microsite',
  CART: 'cart',
  POPUPCART: 'popup-cart',
  PCP: 'pcp',
  SEARCH: 'search',
  PDP: 'pdp',
} as const;

export type PageTypeVue = (typeof pageTypeVue)[keyof typeof pageTypeVue];

export const templateType = { CAROUSEL: 'carousel', GRID: 'grid' } as const;

export const eventName = {
  ADD_TO_WISHLIST: 'addToWishlist',
  REMOVE_FROM_WISHLIST: 'removeFromWishlist',
  REMOVE_FROM_CART: 'removeFromCart',
  RIGHT_SWIPE: 'rightSwipe',
  LEFT_SWIPE: 'leftSwipe',
} as const;

/** What an event reports about a recommendation; callers leave out what they don't know. */
export interface RecommendationEvent {
  userId?: string | number;
  pageType?: PageTypeVue | '';
  moduleId?: string | number;
  moduleName?: string;
  productList?: { product_id: string; price: string | number }[];
  journeyMetadata?: unknown;
  templateType?: (typeof templateType)[keyof typeof templateType];
  strategyId?: string | number;
  /** The item's place in its row, from 1. */
  posOfReco?: number;
  eventName?: (typeof eventName)[keyof typeof eventName];
  fromPage?: string;
  referrerProduct?: string;
}

const record = (name: string) => (event: RecommendationEvent) =>
  eventCollector.record('recommendation', name, { ...event });

export const trackRecommendationView = record('recommendation_view');
export const trackClickEvent = record('click');
export const trackRecommendedProductView = record('recommended_product_view');

export const trackPageView = (
  userId: string | number | null | undefined,
  pageType: PageTypeVue,
  product: string | null,
  referrer?: string,
) => eventCollector.record('recommendation', 'page_view', { userId, pageType, product, referrer });

const pageTypes: [words: RegExp, pageType: PageTypeVue][] = [
  [/pop-?up/i, pageTypeVue.POPUPCART],
  [/cart/i, pageTypeVue.CART],
  [/microsite|promo/i, pageTypeVue.MICROSITE],
  [/pdp|productdetail|product detail/i, pageTypeVue.PDP],
  [/search|algolia|^result$/i, pageTypeVue.SEARCH],
  [/pcp|catalogue|category/i, pageTypeVue.PCP],
  [/^home/i, pageTypeVue.HOME],
];

/** The page type that a route name, a tracking source or a page name means; else empty. */
export const pageTypeHelper = (text?: string | null): PageTypeVue | '' =>
  pageTypes.find(([words]) => words.test(text ?? ''))?.[1] ?? '';
