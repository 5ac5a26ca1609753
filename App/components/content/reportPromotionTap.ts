import { measurement } from '@/shop/analytics';
import type { Id } from '@/types/readers';

interface Promotion {
  _id?: Id;
  url_key?: string;
  url_link?: string;
  img_alt?: string;
}

/** Reports to analytics that a promotion was tapped. */
export const reportPromotionTap = ({ _id, url_key, url_link, img_alt }: Promotion) =>
  measurement.logEvent('select_promotion', {
    creative_name: url_key || 'no-creative-name',
    creative_slot: 'slot',
    location_id: url_link || 'no-location-id',
    promotion_id: _id || 'no-promotion-id',
    promotion_name: img_alt || 'no-promotion-name',
  });
