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

/** The cart's saga loads it after each change, whatever was loaded before. */
export const cart = {
  getCart: get(() => orNull(Cart))<[minicartId: string]>('/cart/minicart/:minicart_id', {
    shows: ['cart'],
  }),
  updateCart: post(() => orNull(Cart))<
    [change: CartChange & { items: CartLine[]; minicart_id: string }]
  >('/cart/minicart/items', { changes: ['cart'], changedIfRefused: ['cart', 'stock'] }),
  deleteCartItems: post(() => orNull(Cart))<[removal: CartRemoval & { minicart_id: string }]>(
    '/cart/minicart/items/delete',
    { changes: ['cart', 'stamps'] },
  ),
  deleteCart: post(() => nothing)<[cart: { minicart_id: string }]>('/cart/minicart/delete', {
    changes: ['cart', 'stamps'],
  }),
  createCart: post(() => record({ minicart_id: text }))<[cart: unknown]>('/cart/minicart'),
  /** What was handed over is, whatever the answer says. */
  processCart: post(() => either(record({ payment_cart_id: text }), nothing))<[cart: CartProcess]>(
    '/cart/process',
    { ...signedIn, changedIfRefused: ['cart', 'stock'] },
  ),
};
