import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import { type Callback, none, storeRecord, withCallback, withData, withErr } from './storeRecord';

const initial = {
  data: null as Cart | null,
  fetching: false,
  success: false,
  err: null as string | null,
  /** Why the cart could not be loaded; `err` tells of its changes, too. */
  errLoad: null as string | null,
  /** The last creation of a cart was refused with code 200. */
  showErr: false,
  /** A change has succeeded, and the cart hasn't been loaded since. */
  createCartSuccess: false,
};

const requested = { fetching: true, success: false, err: null };
const succeeded = { fetching: false, success: true, err: null };
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, success: false, err });

const cart = storeRecord(initial, (define) => ({
  cartRequest: define((data?: unknown, callback?: Callback<Cart>) => ({ data, callback }), {
    ...requested,
    errLoad: null,
  }),
  cartSuccess: define(withData<Cart | null>, (_, { data }) => ({
    ...succeeded,
    errLoad: null,
    data,
    createCartSuccess: false,
  })),
  cartFailure: define(withErr, (record, action) => ({
    ...failed(record, action),
    errLoad: action.err,
  })),
  cartInit: define(none, initial),

  cartUpdateRequest: define(withCallback<CartChange>, requested),
  cartUpdateSuccess: define(none, { ...succeeded, createCartSuccess: true }),
  cartUpdateFailure: define(withErr, (record, action) => ({
    ...failed(record, action),
    createCartSuccess: false,
  })),

  cartDeleteItemRequest: define(withCallback<CartRemoval>, requested),
  cartDeleteItemSuccess: define(none, succeeded),
  cartDeleteItemFailure: define(withErr, failed),

  cartDeleteRequest: define(none, requested),
  cartDeleteSuccess: define(none, { ...succeeded, errLoad: null, data: null }),

  cartCreateRequest: define((data?: unknown) => ({ data }), requested),
  cartCreateSuccess: define((data?: unknown) => ({ data }), { fetching: false, success: true }),
  cartCreateFailure: define(
    (err: { message: string; code?: number }) => ({ err }),
    (_, { err }) => ({
      fetching: false,
      success: false,
      err: err.message,
      showErr: err.code === 200,
    }),
  ),
  cartDisableFailure: define((err?: string) => ({ err }), { err: '' }),

  cartProcessRequest: define(
    (data: CartProcess, utm?: string, callback?: Callback<{ payment_cart_id: string }>) => ({
      data,
      utm,
      callback,
    }),
    requested,
  ),
  cartProcessSuccess: define((data?: unknown) => ({ data }), succeeded),
  cartProcessFailure: define(withErr, failed),
  cartPaymentRequest: define(withData<CartProcess>, requested),
  cartResetSuccess: define(none, { fetching: false, err: null, success: false }),

  /** Ends the shopping inside a store; its cart is deleted next. */
  cartTypeRequest: define((data?: unknown) => ({ data })),
  cartServer: define((data?: unknown, callback?: Callback<Cart>) => ({ data, callback })),
  TypeRequest: define((data?: unknown) => ({ data })),
}));

/** A cart request is running, or the cart must still be loaded after a change. */
export const isOnItsWay = ({ fetching, createCartSuccess, err }: typeof initial) =>
  fetching || (createCartSuccess && !err);

export const { INITIAL_STATE, reducer, types: CartTypes } = cart;
export default cart.creators;
