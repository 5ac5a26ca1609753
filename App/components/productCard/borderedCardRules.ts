import type { TrackingOrigin } from '@/navigation/params';
import { pageTypeHelper } from '@/shop/analytics';
import type { CardProps, EventProperties } from './cardProps';
import {
  itemProperties,
  keywordPart,
  type ListEvent,
  microsite,
  type TapRules,
} from './tapProduct';

export interface BorderedProductCardProps extends CardProps {
  /** A third of the screen wide. */
  home?: boolean;
  fromHome?: boolean;
  noBorder?: boolean;
  horizontalMode?: boolean;
  /** The tab that shows the card. */
  activeIndexName?: string;
  promoMajorData?: EventProperties;
  easyStoreData?: EventProperties;
  /** "official_store" marks the sections of official stores. */
  target_url?: string;
}

const isRecommendation = ({ itm_source = '' }: TrackingOrigin): boolean =>
  itm_source.includes('recommendation') ||
  itm_source.includes('last-seen') ||
  (itm_source.includes('wishlist') && itm_source.includes('microsite'));

/** The origin of a recommendation ends with the product's sku. */
const sourceOf = (itmData: TrackingOrigin, sku: string) =>
  isRecommendation(itmData) ? `${itmData.itm_source}-${sku}` : itmData.itm_source;

function originOf(itmData: TrackingOrigin, sku: string): TrackingOrigin {
  if (itmData.utm_source) return itmData;
  return {
    itm_source: sourceOf(itmData, sku),
    itm_campaign: (itmData.itm_campaign ?? '') + keywordPart(itmData),
    itm_term: sku,
  };
}

function listEventOf(card: BorderedProductCardProps): ListEvent | null {
  const { itmData = {}, fromZimo, target_url } = card;
  const { itm_source } = itmData;
  if (itm_source === undefined) return null;
  const { 'Item Name': name, 'Item ID': sku } = itemProperties(card);
  const place = {
    'Click Location': 'Product',
    Location: fromZimo ? 'Microsite' : 'Homepage',
    'Item ID': sku,
    'Microsite Name': microsite(card),
  };
  if (isRecommendation(itmData))
    return ['REKOMENDASI_PRODUK', { ...place, 'Item Name': name, Tab: card.activeIndexName }];
  if (itm_source.includes('promo-major'))
    return ['PROMO_MAJOR', { ...card.promoMajorData, 'Click Location': 'Product', 'Item ID': sku }];
  return itm_source.includes('toko-official-item') || target_url === 'official_store'
    ? ['BELANJA_MUDAH_DI_TOKO_OFFICIAL', { ...card.easyStoreData, ...place }]
    : null;
}

export const borderedCardRules: TapRules<BorderedProductCardProps> = {
  originOf,
  listEventOf,
  laterOriginOf: (itmData, sku) => ({
    ...itmData,
    itm_source: sourceOf(itmData, sku),
    itm_term: sku,
  }),
  paramsOf: ({ fromHome }) => ({ fromHome }),
  recommendationOf: ({ variantRecommendationData }) => ({
    fromPage: pageTypeHelper(variantRecommendationData?.referrerPage),
  }),
};
