import { Push, Replace } from '@/navigation/NavigationService';
import type { ProductParams, TrackingOrigin } from '@/navigation/params';
import {
  eventType,
  type ItmData,
  itmSuperProperties,
  locationPageHelper,
  measurement,
  pageTypeHelper,
  type RecommendationEvent,
  recommendationSectionHelper,
  setItmOrigin,
  templateType,
  trackAlgoliaClick,
  trackMixpanel,
  trackRecommendedProductView,
} from '@/shop/analytics';
import { SCANNED } from '@/shop/scanMark';
import type { Id } from '@/types/readers';
import type { CardProps, EventProperties } from './cardProps';
import { discountOf, firstPrice, firstVariant, isReduced, sellingPrice, skuOf } from './facts';

/** The product opens first; the list's own event can wait. */
const EVENT_DELAY = 100;

/** Without properties, the event isn't sent; later events still get the list's origin. */
export type ListEvent = [event: keyof typeof eventType, properties?: EventProperties];

/** What a tap does differently for each kind of card. */
export interface TapRules<Card extends CardProps> {
  /** The origin that the product's page gets. */
  originOf: (itmData: TrackingOrigin, sku: string) => TrackingOrigin;
  /** The event of the list that shows the card, if it has one. */
  listEventOf: (card: Card) => ListEvent | null;
  /** The properties that tell later events where the shopper came from. */
  laterOriginOf: (itmData: TrackingOrigin, sku: string) => ItmData;
  paramsOf: (card: Card) => ProductParams;
  recommendationOf: (card: Card) => Pick<RecommendationEvent, 'fromPage' | 'referrerProduct'>;
}

/** Campaigns that begin with a search keep their keyword. */
export const keywordPart = ({ campaign = '', keyword }: TrackingOrigin): string =>
  keyword && ['direct_search', 'catalog'].includes(campaign) ? `&keyword=${keyword}` : '';

const nameOf = ({ itemData }: CardProps) => itemData?.name?.toLowerCase();

export const microsite = ({ fromZimo, micrositeName }: CardProps) =>
  (fromZimo && micrositeName) || 'none';

/** The product's name and sku, as properties of analytics events. */
export const itemProperties = (card: CardProps, fallback = 'none'): EventProperties => ({
  'Item Name': nameOf(card) || fallback,
  'Item ID': skuOf(card.itemData) || fallback,
});

function productParams<Card extends CardProps>(card: Card, rules: TapRules<Card>): ProductParams {
  const { itemData, itmData = {}, variantRecommendationData, storeNewRetail } = card;
  const variant = firstVariant(itemData);
  const storeName = storeNewRetail?.data?.store_code;
  const fromPage = variantRecommendationData?.from || pageTypeHelper(itmData.itm_source);
  return {
    itemData,
    chosenSku: card.isWish ? skuOf(itemData) : card.algoliaTrackHit?.sku,
    itmParameter: Object.keys(itmData).length ? rules.originOf(itmData, skuOf(card.itemData)) : {},
    images: variant?.images,
    video: variant?.video,
    algoliaTrackHit: card.algoliaTrackHit,
    fromPage,
    variantRecommendationData: {
      ...variantRecommendationData,
      strategyId: card.vueAiItem?.strategy_id,
      referrerPage: fromPage,
    },
    ...(storeName && { storeName, isScanned: variant?.is_product_scanned === SCANNED }),
    ...rules.paramsOf(card),
  };
}

function recommendedViewProperties(
  card: CardProps,
  { itm_source = '', itm_campaign = '', itm_term = '' }: TrackingOrigin,
): EventProperties {
  const { itemData, variantRecommendationData: origin } = card;
  const price = firstPrice(itemData);
  return {
    ...itemProperties(card),
    Source: origin?.variation || 'none',
    Section: recommendationSectionHelper(origin?.types),
    Location: locationPageHelper(origin?.from),
    'Selling Price': price.special_price,
    'Item Price': price.price,
    'Discount?': isReduced(price),
    'Item Price Discount%': discountOf(price),
    'Item Brand': itemData?.brand?.name || 'none',
    'ITM Source': encodeURI(itm_source),
    'ITM Campaign': itm_campaign,
    'ITM Term': itm_term,
    'Discount Amount': isReduced(price) ? price.price - price.special_price : 0,
  };
}

/** The fields that every event about a recommended product has. */
export const recommendationFields = (card: CardProps, userId?: Id): RecommendationEvent => ({
  userId,
  moduleId: card.variantRecommendationData?.moduleId,
  moduleName: card.variantRecommendationData?.moduleName,
  journeyMetadata: card.variantRecommendationData?.journeyMetadata,
  productList: [
    { product_id: skuOf(card.itemData), price: String(sellingPrice(firstPrice(card.itemData))) },
  ],
  strategyId: card.vueAiItem?.strategy_id,
  posOfReco: (card.recommendationIndex ?? 0) + 1,
});

const reportTimers = new Map<string, ReturnType<typeof setTimeout>>();

/** Several quick taps on one product count as one. */
function reportLater(sku: string, report: () => void) {
  clearTimeout(reportTimers.get(sku));
  reportTimers.set(
    sku,
    setTimeout(() => {
      reportTimers.delete(sku);
      report();
    }, EVENT_DELAY),
  );
}

/** Opens the product of a card, and reports to analytics where the shopper found it. */
export function tapProduct<Card extends CardProps>(
  card: Card,
  rules: TapRules<Card>,
  customerId?: Id,
) {
  const { itemData, itmData = {}, variantRecommendationData } = card;
  const { itm_source = '', itm_campaign = '' } = itmData;
  const sku = skuOf(card.itemData);
  measurement.logEvent('select_item', {
    item_list_id: itm_source,
    item_list_name: itm_campaign,
    content_type: itm_source,
    items: [{ item_id: sku, item_name: itemData?.name, item_category: itemData?.url_key }],
  });

  const listEvent = rules.listEventOf(card);
  if (listEvent)
    reportLater(sku, () => {
      const [event, properties] = listEvent;
      setItmOrigin(itm_source);
      itmSuperProperties(rules.laterOriginOf(itmData, sku));
      if (properties) trackMixpanel(eventType[event], properties);
    });

  const params = productParams(card, rules);
  if (card.replaceNavigation) Replace('ProductDetailPage', params);
  else Push('ProductDetailPage', params, `PDP-${sku}`);

  if (variantRecommendationData?.variation) {
    const origin = params.itmParameter ?? {};
    setItmOrigin(origin.itm_source ?? '');
    trackMixpanel(eventType.VIEW_PDP_RECOMMENDATION, recommendedViewProperties(card, origin));
    if (card.vueRecommendation)
      trackRecommendedProductView({
        ...recommendationFields(card, customerId),
        pageType: pageTypeHelper(variantRecommendationData.from),
        templateType: templateType.GRID,
        ...rules.recommendationOf(card),
      });
  }
  if (card.algoliaTrackHit) trackAlgoliaClick(card.algoliaTrackHit);
}
