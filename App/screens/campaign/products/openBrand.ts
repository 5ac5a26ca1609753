import { Reopen } from '@/navigation/NavigationService';
import { eventType, itmSuperProperties, measurement, trackMixpanel } from '@/shop/analytics';
import type { PromoBrandEntry } from '@/types/campaign';
import type { CampaignPage } from '../partProps';

/** "Diskon 50% Sofa Bed" → "diskon-50-sofa-bed" */
const slugOf = (name: string) => name.replace('%', '').toLowerCase().replaceAll(' ', '-');

/** Opens all products of a brand's block, in the newest list that is open. */
export function openBrand(
  { name, title, url_key }: PromoBrandEntry,
  isOfficialStore: boolean,
  { event, from, micrositeName }: Pick<CampaignPage, 'event' | 'from' | 'micrositeName'>,
) {
  const itmData = {
    itm_source: `domvela-promo-brand-button-${event}-${slugOf(name)}`,
    itm_campaign: event,
  };
  itmSuperProperties(itmData);
  measurement.logEvent('view_promotion', {
    items: [{ location_id: url_key }],
    location_id: url_key,
  });
  if (isOfficialStore)
    trackMixpanel(eventType.BELANJA_MUDAH_DI_TOKO_OFFICIAL, {
      Location: 'Microsite',
      'Section Name': 'Belanja Mudah di Toko Official',
      'Button Name': `Lihat Semua ${title}`,
      'Microsite Name': micrositeName,
    });
  Reopen('ProductCataloguePage', {
    itemDetail: { data: { url_key, from, category_id: '' }, search: '' },
    itmData,
  });
}
