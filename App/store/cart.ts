import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
} from './storeRecord';

const initialState = {
  data: null as Cart | null,
  fetching: false,
  success: false,
  err: null as string | null,
  /** Why the cart could not be loaded. `err` also says why a change has failed. */
  errLoad: null as string | null,
  /** The last creation of a cart was refused with code 200. */
  showErr: false,
  /** A change has succeeded, and the cart hasn't been loaded since. */
  createCartSuccess: false,
};

const fetchingState = { fetching: true, success: false, err: null };
const successState = { fetching: false, success: true, err: null };
const setError = (_: unknown, { err }: { err: string }) => ({
  fetching: false,
  success: false,
  err,
});

const cart = storeRecord(initialState, (define) => ({
  cartRequest: define((data?: unknown, callback?: Callback<Cart>) => ({ data, callback }), {
    ...fetchingState,
    errLoad: null,
  }),
  cartSuccess: define(withData<Cart | null>, (_, { data }) => ({
    ...successState,
    errLoad: null,
    data,
    createCartSuccess: false,
  })),
  cartFailure: define(withErr, (record, action) => ({
    ...setError(record, action),
    errLoad: action.err,
  })),
  cartInit: define(noFields, initialState),

  cartUpdateRequest: define(withCallback<CartChange>, fetchingState),
  cartUpdateSuccess: define(noFields, { ...successState, createCartSuccess: true }),
  cartUpdateFailure: define(withErr, (record, action) => ({
    ...setError(record, action),
    createCartSuccess: false,
  })),

  cartDeleteItemRequest: define(withCallback<CartRemoval>, fetchingState),
  cartDeleteItemSuccess: define(noFields, successState),
  cartDeleteItemFailure: define(withErr, setError),

  cartDeleteRequest: define(noFields, fetchingState),
  cartDeleteSuccess: define(noFields, { ...successState, errLoad: null, data: null }),

  cartProcessRequest: define(
    (data: CartProcess, utm?: string, callback?: Callback<{ payment_cart_id: string }>) => ({
      data,
      utm,
      callback,
    }),
    fetchingState,
  ),
  cartProcessSuccess: define((data?: unknown) => ({ data }), successState),
  cartProcessFailure: define(withErr, setError),
  cartResetSuccess: define(noFields, { fetching: false, err: null, success: false }),

  /** Ends the shopping inside a store. The caller then deletes the cart. */
  cartTypeRequest: define((data?: unknown) => ({ data })),
  cartServer: define((data?: unknown, callback?: Callback<Cart>) => ({ data, callback })),

  // Offered to code added by a build: the app itself uses none of these.
  cartCreateRequest: define((data?: unknown) => ({ data }), fetchingState),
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

  cartPaymentRequest: define(withData<CartProcess>, fetchingState),
  TypeRequest: define((data?: unknown) => ({ data })),
}));

/** A cart request is running, or the cart must still be loaded after a change. */
export const isCartPending = ({ fetching, createCartSuccess, err }: typeof initialState) =>
  fetching || (createCartSuccess && !err);

export const { INITIAL_STATE, reducer, types: CartTypes } = cart;
export default cart.creators;
