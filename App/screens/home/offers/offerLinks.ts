import { slugOf } from '@/components/inspiration/inspirationLinks';
import { openContent } from '@/navigation/openContent';
import { eventType, setItmOrigin, trackTap } from '@/shop/analytics';
import type { InspirationPromotion, PromotionType } from '@/types/inspiration';

/** The names of the two kinds in analytics events. */
const sources: Record<PromotionType, string> = {
  special_offer: 'promo-major-homepage',
  shop_by_style: 'shop-by-style-homepage',
};

const offerOrigin = ({ title }: InspirationPromotion, type: PromotionType) => ({
  itm_source: sources[type],
  itm_campaign: slugOf(title),
});

/** What the product cards of an offer report to analytics when they are tapped. */
export function offerCard(offer: InspirationPromotion, type: PromotionType) {
  const properties = { 'Banner Title': offer.title, Location: 'Homepage' };
  return {
    itmData: offerOrigin(offer, type),
    promoMajorData: properties,
    mixpanelProperties: properties,
  };
}

/** Opens the list of all products of an offer. */
export function openOffer(offer: InspirationPromotion, type: PromotionType) {
  const { title, url_key, dir } = offer;
  const itmData = offerOrigin(offer, type);
  trackTap(eventType.LIHAT_SEMUA_BUTTON, {
    Location: 'Homepage',
    'Section Name': type === 'special_offer' ? 'Penawaran Spesial' : 'Belanja Sesuai Gaya',
    'Button Name': `Lihat Semua ${title}`,
  });
  setItmOrigin(itmData.itm_source);
  openContent({
    dir,
    address: url_key,
    params: { itemDetail: { data: { url_key, company_code: 'NWK' }, search: '' }, itmData },
  });
}
