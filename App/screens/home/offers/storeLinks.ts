import { Navigate } from '@/navigation/NavigationService';
import { openContent } from '@/navigation/openContent';
import { eventType, trackMixpanel } from '@/shop/analytics';
import type { InspirationPromotion } from '@/types/inspiration';

/** A brand whose name is one word in lists and has a hyphen in analytics. */
const JOINED = 'playmoor';

/** The tracking origin of the products in the store that the shopper has chosen. */
export const storeOrigin = (storeTitle: string) =>
  `homepage-toko-official-item-${storeTitle === JOINED ? 'play-moor' : storeTitle}`;

export function openAllOfStore({ title, url_key, dir }: InspirationPromotion, storeTitle: string) {
  const itmData = { itm_campaign: 'redirect', itm_source: 'searching', itm_term: storeTitle };
  if (title.toLowerCase() === 'corven')
    Navigate('PromoPage', {
      itemDetail: { data: { company_code: 'CORVEN', url_key: 'corven' } },
      itmData,
    });
  else
    openContent({
      dir: dir || 'ProductCataloguePage',
      address: url_key,
      params: { itemDetail: { data: { url_key: url_key ?? '' }, search: '' }, itmData },
    });
  trackMixpanel(eventType.LIHAT_SEMUA_BUTTON, {
    Location: 'Homepage',
    'Section Name': 'Belanja Mudah di Toko Official',
    'Button Name': `Lihat Semua ${title}`,
  });
}
