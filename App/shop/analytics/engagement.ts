import { eventCollector } from '@/platform/eventCollector';
import { notifications } from '@/platform/notifications';
import type { StampExchange } from '@/types/membership';

const record = (name: string, data?: Record<string, unknown>) =>
  eventCollector.record('engagement', name, data);

export interface EngagementWishlistItem {
  itemId: string;
  itemName: string;
  itemCategoryLevel1: string;
  itemCategoryLevel2: string;
  itemCategoryLevel3: string;
  itemCategoryLevel4: string;
  itemImageUrl?: string;
}

/**
 * What a form may report about the customer. `saveUserAttributes` records only these fields: other
 * ones of the form, such as a password, are left out.
 */
export interface CustomerAttributes {
  full_name?: string;
  birth_date?: string;
  gender?: string;
  email?: string;
  phone?: string;
  /** The product that stamps were last exchanged for, and how many. */
  stamp_sku?: string;
  stamp_used?: number;
}

function attributesOf(change: CustomerAttributes | StampExchange | string): CustomerAttributes {
  if (typeof change === 'string')
    return change.includes('@') ? { email: change } : { phone: change };
  if (!('stamp' in change)) return change;
  const { sku, stamp_used } = change.cart;
  return { stamp_sku: sku, stamp_used };
}

export const moengageLogout = () => record('logout');

export const moengageSearch = (keyword: string) => record('search', { keyword });

export const viewProductCataloguePage = (category?: string) =>
  record('view_catalogue', { category });

export const moengageViewMicrosite = (url_key: string) => record('view_microsite', { url_key });

export const moengageInputBirthDate = (birth_date: string) => record('attributes', { birth_date });

/** Takes changed attributes, a new e-mail address or phone number, or stamps for a product. */
export function saveUserAttributes(change: CustomerAttributes | StampExchange | string) {
  const { full_name, birth_date, gender, email, phone, stamp_sku, stamp_used } =
    attributesOf(change);
  const attributes = Object.entries({
    full_name,
    birth_date,
    gender,
    email,
    phone,
    stamp_sku,
    stamp_used,
  });
  record('attributes', Object.fromEntries(attributes.filter(([, value]) => value)));
}

export const addToWishlist = (item: EngagementWishlistItem) =>
  record('add_to_wishlist', { ...item });

/** The device's push token. */
export const getToken = () => notifications.token();
