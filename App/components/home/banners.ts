import { openContent } from '@/navigation/openContent';
import { eventType, itmSuperProperties, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import type { HomeBanner } from '@/types/content';
import { reportPromotionTap } from '../content/reportPromotionTap';

const KEYWORD = 'jual/';

/** "Sofa hemat 40%!" → "sofa-hemat-40-persen-" */
const campaignOf = (title: string) =>
  title
    .replace('%', '-persen')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '-')
    .replace('-divude', '');

/** The parameters for the page that a banner opens. */
function bannerTarget(banner: HomeBanner) {
  const { url_key = '', category_id, promo_type, img_alt } = banner;
  const campaign = img_alt ? campaignOf(img_alt) : url_key.toLowerCase();
  return {
    itemDetail: {
      data: {
        url_key,
        category_id: category_id || undefined,
        promo_type: promo_type || undefined,
        company_code: url_key.toLowerCase() === 'klom' ? 'KLOM' : 'NWK',
      },
      search: url_key.startsWith(KEYWORD) ? url_key.slice(KEYWORD.length) : '',
    },
    itmData: {
      itm_source: encodeURI(`slider-homepage-${campaign}`),
      itm_campaign: campaign,
      promo: campaign,
      bannerData: banner,
    },
  };
}

export function openBanner(banner: HomeBanner) {
  const { url_key, dir } = banner;
  if (!url_key) return;
  reportPromotionTap(banner);
  trackMixpanel(eventType.SLIDER_BANNER, { 'Banner Title': url_key });
  const params = bannerTarget(banner);
  if (dir !== 'Browser') {
    setItmOrigin(params.itmData.itm_source);
    itmSuperProperties(params.itmData);
  }
  openContent({ dir, address: url_key, params, key: `Promo-${url_key}` });
}
