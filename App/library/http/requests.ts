import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import type { CategoryData, CategoryNode, PravoCategoryQuery } from '@/types/category';
import type { StoreNewRetailData } from '@/types/store';
import { get, post } from './define';

const signedIn = { token: true };

/**
 * Every request of the app: the client's methods, the request handle of the screens and the sample
 * back end all take their paths from here.
 */
export const requests = {
  // Categories
  getCategoryTree: get<[], CategoryNode[]>('/category/tree'),
  getFavoriteCategory: get<[], unknown>('/category/favorite'),
  getCategoryPravo: post<[query: PravoCategoryQuery], CategoryData>('/category/brand'),

  // The cart
  getCart: get<[minicartId: string], Cart>('/cart/minicart/:minicart_id'),
  updateCart: post<[change: CartChange & { minicart_id: string }], Cart>('/cart/minicart/items'),
  deleteCartItems: post<[removal: CartRemoval & { minicart_id: string }], Cart>(
    '/cart/minicart/items/delete',
  ),
  deleteCart: post<[cart: { minicart_id: string }], null>('/cart/minicart/delete'),
  createCart: post<[cart: unknown], Cart>('/cart/minicart'),
  processCart: post<[cart: CartProcess], { payment_cart_id: string }>('/cart/process', signedIn),
  payCart: post<[cart: unknown], unknown>('/cart/payment', signedIn),

  // The store the shopper is in
  getStoreNewRetail: get<[storeCode: string], StoreNewRetailData>('/store/check-in/:store_code'),
};
