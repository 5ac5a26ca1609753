import { entryOf } from '@/basics/entryOf';
import { eventCollector } from '@/platform/eventCollector';
import { installId } from '@/platform/installId';
import { getAppVersion } from '@/platform/version';

type Properties = Record<string, unknown>;

export interface ItmData {
  itm_source?: string;
  itm_campaign?: string;
  itm_term?: string;
  itm_uid?: string;
}

let superProperties: Properties = {};

/** Records what the shopper did: an `eventType` and its properties. */
export const trackMixpanel = (event: string, properties?: Properties) =>
  eventCollector.record('analytics', event, { ...superProperties, ...properties });

/** In milliseconds: what was tapped opens before the event is recorded. */
const PAUSE = 100;
const tapTimers = new Map<string, ReturnType<typeof setTimeout>>();

/** Like `trackMixpanel`, but a moment later, and once for several quick taps. */
export function trackTap(event: string, properties?: Properties) {
  clearTimeout(tapTimers.get(event));
  const send = () => trackMixpanel(event, properties);
  tapTimers.set(event, setTimeout(send, PAUSE));
}

/** Adds this origin to every later event. Call it right before opening what was tapped. */
export function itmSuperProperties({ itm_source, itm_campaign, itm_term }: ItmData = {}) {
  superProperties = {
    ...superProperties,
    'ITM Source': itm_source || 'none',
    'ITM Campaign': itm_campaign || 'none',
    'ITM Term': itm_term || 'none',
  };
}

/** Resets what is added to every event. The home tab calls it whenever it comes to the front. */
export function initialDefaultSuperProperties() {
  superProperties = { 'App Version': getAppVersion() };
  itmSuperProperties();
}

// The home tab does this, too, but a link or a notification may open another page first.
initialDefaultSuperProperties();

/** Counts one more on the shopper's analytics profile, such as "# of Searches". */
export const getPeopleIncrement = (property: string) =>
  eventCollector.record('analytics', '$increment', { [property]: 1 });

export const getDistinctIdMixpanel = () => installId('analytics');

/** The "Section" of a recommended product, by the `types` of its recommendation data. */
export const recommendationSectionHelper = (types?: string): string =>
  entryOf({ category: 'Complimentary Products', search: 'Relevant Searches' }, types) ??
  'Product Recommendation';

const locations = {
  pcp: 'Category Page',
  search: 'Search Page',
  'pop-up': 'Cart Pop Up',
  cart: 'Cart',
  HomePage: 'Homepage',
  result: 'Search Page',
};

/** The "Location" of a recommended product, by the `from` of its recommendation data. */
export const locationPageHelper = (from?: string): string =>
  entryOf(locations, from) ?? 'Product Page';
