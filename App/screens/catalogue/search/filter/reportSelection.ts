import { reportGroups } from '@/components/catalogue/filter/filterChoice';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { labelsOf, type RefinementItem, type SearchFilterSelection } from './filterQuery';

/** Reports to analytics which delivery methods are ticked, each time one is added. */
export function reportDelivery(methods: RefinementItem[]) {
  const has = (name: string) => methods.some(({ label }) => label.toLowerCase() === name);
  trackMixpanel(eventType.CLICK_FILTER_DUKUNGAN_PENGIRIMAN, {
    'Instant Delivery?': has('instant delivery'),
    'Sameday Delivery?': has('sameday delivery'),
    'Regular Delivery?': has('regular delivery'),
    'Ownfleet Delivery?': has('ownfleet delivery'),
    'Pickup?': has('pickup'),
  });
}

export function reportSelection(selection: SearchFilterSelection) {
  const { brands, colors, labels, delivery_method, price } = selection;
  if (delivery_method.length)
    trackMixpanel(eventType.CLICK_PERUBAHAN_DUKUNGAN_PENGIRIMAN, {
      'Tipe Pengiriman': labelsOf(delivery_method),
    });
  reportGroups({
    ...price,
    brands: labelsOf(brands),
    colors: labelsOf(colors),
    labels: labelsOf(labels),
  });
}
