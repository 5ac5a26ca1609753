import { get, post } from '@/http/define';
import {
  Cart,
  type CartChange,
  type CartLine,
  type CartProcess,
  type CartRemoval,
} from '@/types/cart';
import { either, nothing, orNull, record, text } from '@/types/readers';
import { signedIn } from './options';

/** After each change the cart's saga loads the cart, whether or not a screen has requested it. */
export const cart = {
  getCart: get(() => orNull(Cart))<[minicartId: string]>('/cart/minicart/:minicart_id', {
    providesTags: ['cart'],
  }),
  updateCart: post(() => orNull(Cart))<
    [change: CartChange & { items: CartLine[]; minicart_id: string }]
  >('/cart/minicart/items', { invalidatesTags: ['cart'], invalidatesIfRefused: ['cart', 'stock'] }),
  deleteCartItems: post(() => orNull(Cart))<[removal: CartRemoval & { minicart_id: string }]>(
    '/cart/minicart/items/delete',
    { invalidatesTags: ['cart', 'stamps'] },
  ),
  deleteCart: post(() => nothing)<[cart: { minicart_id: string }]>('/cart/minicart/delete', {
    invalidatesTags: ['cart', 'stamps'],
  }),
  createCart: post(() => record({ minicart_id: text }))<[cart: unknown]>('/cart/minicart'),
  /** The cart is handed over, even if the answer can't be read. */
  processCart: post(() => either(record({ payment_cart_id: text }), nothing))<[cart: CartProcess]>(
    '/cart/process',
    { ...signedIn, invalidatesIfRefused: ['cart', 'stock'] },
  ),
};
