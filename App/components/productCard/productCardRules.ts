import type { TrackingOrigin } from '@/navigation/params';
import type { CardProps, EventProperties } from './cardProps';
import {
  itemProperties,
  keywordPart,
  type ListEvent,
  microsite,
  type TapRules,
} from './tapProduct';

export interface ProductCardProps extends CardProps {
  /** The flash sale's own tiles: no delivery badge. */
  flashsale?: boolean;
  /** The tile of the wishlist's page: its heart is always filled. */
  isWishlist?: boolean;
  /** As high as its content. */
  fromCart?: boolean;
  /** A narrower tile of a row of recommendations. */
  minimize?: boolean;
  horizontalMode?: boolean;
  /** A tile of the recommendations in two columns. */
  vueProdReco?: boolean;
  fromArticle?: boolean;
  /** The page and the product that led to the row. */
  referrerPage?: string;
  referrerProduct?: string;
  /** Promotion properties for the section's flash-sale event. */
  mixpanelData?: EventProperties;
  /** All properties of the section's own event. */
  mixpanelProperties?: EventProperties;
}

function originOf(itmData: TrackingOrigin, sku: string): TrackingOrigin {
  if (itmData.utm_source) return itmData;
  const { itm_source = '', itm_campaign = '', keyword = '', itm_device = '' } = itmData;
  return {
    itm_source: encodeURI(itm_source),
    itm_campaign: encodeURI(itm_campaign + keywordPart(itmData)),
    itm_term: sku,
    keyword,
    query: keyword,
    itm_device,
  };
}

function listEventOf(card: ProductCardProps): ListEvent | null {
  const { itm_source = '', itm_campaign = '' } = card.itmData ?? {};
  if (itm_source.includes('recommendation') && itm_campaign.includes('homepage'))
    return ['REKOMENDASI_PRODUK', card.mixpanelProperties];
  if (itm_source.includes('flash-sale'))
    return ['FLASHSALE', { ...card.mixpanelData, ...itemProperties(card, '') }];
  if (itm_source.includes('promo-product'))
    return [
      'PRODUCT_CONTAINER_MICROSITE',
      { ...itemProperties(card), 'Microsite Name': microsite(card), Type: 'Product' },
    ];
  return itm_source.toLowerCase().includes('shop-by-style')
    ? ['SHOP_BY_STYLE', card.mixpanelProperties]
    : null;
}

export const productCardRules: TapRules<ProductCardProps> = {
  originOf,
  listEventOf,
  laterOriginOf: (itmData, sku) => ({ ...itmData, itm_term: sku }),
  paramsOf: ({ fromArticle }) => ({ fromArticle }),
  recommendationOf: ({ variantRecommendationData, referrerProduct }) => ({
    fromPage: variantRecommendationData?.referrerPage,
    referrerProduct,
  }),
};
