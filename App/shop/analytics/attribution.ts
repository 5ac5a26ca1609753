import { eventCollector } from '@/platform/eventCollector';
import { installId } from '@/platform/installId';

export const afEventNames = {
  af_add_to_wishlist: 'af_add_to_wishlist',
  af_initiated_checkout: 'af_initiated_checkout',
  remove_from_cart: 'remove_from_cart',
  af_search: 'af_search',
  af_list_view: 'af_list_view',
} as const;

/** For a group of items each parameter is the list of the items' values. */
export interface AttributionParameters {
  af_price?: number | number[];
  af_content_id?: string | string[];
  af_quantity?: number[];
  af_content_type?: string | string[];
  af_currency?: 'IDR';
  af_search_string?: string;
}

export const logEvent = (event: keyof typeof afEventNames, parameters: AttributionParameters) =>
  eventCollector.record('attribution', event, { ...parameters });

export const getAppsFlyerUID = () => installId('attribution');
