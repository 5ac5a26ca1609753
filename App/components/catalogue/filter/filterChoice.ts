import { eventType, trackMixpanel } from '@/shop/analytics';
import type { FilterValue, NavigationFilter } from '@/types/catalogue';
import type { FilterAndSort } from '../listQuery';

/** The lists of values that a filter offers. */
export const groupNames = ['brands', 'colors', 'labels'] as const;
export type GroupName = (typeof groupNames)[number];
export type FilterGroups = Record<GroupName, FilterValue[]>;

interface Prices {
  /** Whole rupiah as digits. */
  minPrice: string;
  maxPrice: string;
}

export interface PriceRange extends Prices {
  /** The highest price is below the lowest. */
  invalidPrice: boolean;
}

/** What the shopper has ticked and typed, before it changes the list. */
export interface FilterChoice extends Record<GroupName, string[]>, Prices {
  sameDay: boolean;
  instant: boolean;
  /** The `method` of each chosen entry of `deliveryMethods`. */
  methods: string[];
}

export const deliveryMethods = [
  { name: 'Regular Delivery', method: 'delivery' },
  { name: 'Armada Toko', method: 'ownfleet' },
  { name: 'Pickup', method: 'pickup' },
];

/** Each call makes new lists: a filter group resets its ticks when it gets another list. */
export const emptyChoice = (): FilterChoice => ({
  brands: [],
  colors: [],
  labels: [],
  minPrice: '',
  maxPrice: '',
  sameDay: false,
  instant: false,
  methods: [],
});

/** Leaves out values without a name, which nobody could choose. */
export const groupsOf = (answer?: NavigationFilter[] | null): FilterGroups => {
  const valuesOf = (name: string) =>
    answer
      ?.find(({ filter_name }) => filter_name === name)
      ?.filter_values.filter(({ value }) => value) ?? [];
  return { brands: valuesOf('brand'), colors: valuesOf('color'), labels: valuesOf('label') };
};

/** A highest price of 0 means no limit. */
export const isInvalidPrice = (minPrice: string, maxPrice: string): boolean =>
  Number(maxPrice) > 0 && Number(maxPrice) < Number(minPrice);

const split = (text: string) => text.split(',').filter(Boolean);

export const choiceOf = (handler: FilterAndSort): FilterChoice => ({
  brands: handler.brands,
  colors: handler.colors,
  labels: handler.labels,
  minPrice: handler.minPrice,
  maxPrice: handler.maxPrice,
  sameDay: handler.canGoSend.includes('1'),
  instant: handler.canGoSend.includes('2'),
  methods: split(handler.deliveryMethodParams),
});

/** The list's query with this choice. */
export function applyChoice(handler: FilterAndSort, choice: FilterChoice): FilterAndSort {
  const { brands, colors, labels, minPrice, maxPrice, sameDay, instant, methods } = choice;
  return {
    ...handler,
    brands,
    colors,
    labels,
    minPrice,
    maxPrice,
    canGoSend: [sameDay && '1', instant && '2'].filter(Boolean).join(','),
    deliveryMethodParams: deliveryMethods
      .map(({ method }) => method)
      .filter((method) => methods.includes(method))
      .join(','),
  };
}

/** Reports the chosen values of each group and the price range to analytics. */
export function reportGroups(
  choice: Record<GroupName, string[]> & Prices,
  namesOf = (group: GroupName) => choice[group],
) {
  const { brands, colors, labels, minPrice, maxPrice } = choice;
  if (brands.length)
    trackMixpanel(eventType.SEARCH_AND_CLICK_FILTER_BRANDS, { Name: namesOf('brands') });
  if (colors.length) trackMixpanel(eventType.CLICK_FILTER_WARNA, { Name: namesOf('colors') });
  if (labels.length)
    trackMixpanel(eventType.SEARCH_AND_CLICK_FILTER_PROMO, { Name: namesOf('labels') });
  if (minPrice && maxPrice)
    trackMixpanel(eventType.CLICK_FILTER_HARGA, {
      Range: `${minPrice} - ${maxPrice}`,
      Minimum: minPrice,
      Maximum: maxPrice,
    });
}

export function reportChoice(choice: FilterChoice, groups: FilterGroups) {
  const { sameDay, instant, methods } = choice;
  const deliveries = [
    ...(sameDay ? ['Sameday Delivery'] : []),
    ...(instant ? ['Instant Delivery'] : []),
    ...deliveryMethods.flatMap(({ name, method }) => (methods.includes(method) ? [name] : [])),
  ];
  if (deliveries.length) {
    trackMixpanel(eventType.CLICK_PERUBAHAN_DUKUNGAN_PENGIRIMAN, { 'Tipe Pengiriman': deliveries });
    trackMixpanel(eventType.CLICK_FILTER_DUKUNGAN_PENGIRIMAN, {
      'Instant Delivery?': instant,
      'Sameday Delivery?': sameDay,
      'Regular Delivery?': methods.includes('delivery'),
      'Ownfleet Delivery?': methods.includes('ownfleet'),
      'Pickup?': methods.includes('pickup'),
    });
  }
  reportGroups(choice, (group) => {
    if (group === 'labels') return choice.labels;
    return choice[group].flatMap((id) => {
      const value = groups[group].find(({ value_id }) => value_id === id)?.value;
      return value ? [value] : [];
    });
  });
}
