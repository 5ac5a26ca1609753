import { reportGroups } from '@/components/catalogue/filter/filterChoice';
import { eventType, trackMixpanel } from '@/library/analytics';
import type { SearchFilterSelection } from './filterQuery';

/** Tells which ways of delivery are ticked, each time one is added. */
export function reportDelivery(methods: string[]) {
  const has = (name: string) => methods.some((method) => method.toLowerCase() === name);
  trackMixpanel(eventType.CLICK_FILTER_DUKUNGAN_PENGIRIMAN, {
    'Instant Delivery?': has('instant delivery'),
    'Sameday Delivery?': has('sameday delivery'),
    'Regular Delivery?': has('regular delivery'),
    'Ownfleet Delivery?': has('ownfleet delivery'),
    'Pickup?': has('pickup'),
  });
}

export function reportSelection(selection: SearchFilterSelection) {
  if (selection.delivery_method.length)
    trackMixpanel(eventType.CLICK_PERUBAHAN_DUKUNGAN_PENGIRIMAN, {
      'Tipe Pengiriman': selection.delivery_method,
    });
  reportGroups(selection);
}
