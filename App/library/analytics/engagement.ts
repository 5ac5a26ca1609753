import { eventCollector } from '@/platform/eventCollector';
import { notifications } from '@/platform/notifications';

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

/** What the forms know of the customer; passwords among it are never passed on. */
export interface CustomerAttributes {
  full_name?: string;
  birth_date?: string;
  gender?: string;
  email?: string;
  phone?: string;
}

export const moengageLogout = () => record('logout');

export const moengageSearch = (keyword: string) => record('search', { keyword });

export const viewProductCataloguePage = (category?: string) =>
  record('view_catalogue', { category });

export const moengageViewMicrosite = (url_key: string) => record('view_microsite', { url_key });

export const moengageInputBirthDate = (birth_date: string) => record('attributes', { birth_date });

/** Takes the changed attributes, or a new e-mail address or phone number as text. */
export function saveUserAttributes(changed: CustomerAttributes | string) {
  const attributes: CustomerAttributes =
    typeof changed !== 'string'
      ? changed
      : changed.includes('@')
        ? { email: changed }
        : { phone: changed };
  const { full_name, birth_date, gender, email, phone } = attributes;
  const known = Object.entries({ full_name, birth_date, gender, email, phone });
  record('attributes', Object.fromEntries(known.filter(([, value]) => value)));
}

export const addToWishlist = (item: EngagementWishlistItem) =>
  record('add_to_wishlist', { ...item });

/** The device's push token. */
export const getToken = () => notifications.token();
