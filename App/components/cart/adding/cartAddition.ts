import type { TrackingOrigin } from '@/navigation/params';
import type { PickupSelection } from '@/types/availability';
import type { CartChange } from '@/types/cart';
import type { Id } from '@/types/readers';

interface Addition {
  sku: string;
  quantity: number | string;
  selection?: PickupSelection;
  customerId?: Id;
  deviceToken?: string;
  /** The store that the shopper is in, if the product is added on the store's own product page. */
  storeCode?: string;
  scanMark?: number;
  utmParameter?: string;
  itmData?: TrackingOrigin;
}

/** The cart's reports read each value up to the next "&". */
function originText({ itm_source, itm_campaign }: TrackingOrigin): string {
  let text = '';
  if (itm_source) text += `itm_source=${itm_source}&`;
  if (itm_campaign) text += `itm_campaign=${itm_campaign}&`;
  return text;
}

const shippingOf = (selection?: PickupSelection) =>
  selection
    ? {
        pickup: { pickup_code: selection.pickupCode },
        delivery_method: 'pickup',
        store_code: selection.storeCode,
      }
    : { delivery_method: 'delivery' };

/** The change that adds a product to the cart: for delivery, or for pickup in the chosen store. */
export const cartAddition = (addition: Addition): CartChange => ({
  device_token: addition.deviceToken ?? '',
  store_code_new_retail: addition.storeCode ?? '',
  customer: { customer_id: addition.customerId },
  items: [
    {
      sku: addition.sku,
      qty_ordered: Number(addition.quantity),
      is_checked: true,
      is_product_scanned: addition.scanMark ?? 0,
      utm_parameter: addition.utmParameter ?? originText(addition.itmData ?? {}),
      shipping: shippingOf(addition.selection),
    },
  ],
});
