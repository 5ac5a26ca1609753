import type { AddressToSave, CustomerAddress } from '@/types/address';
import type { Id } from '@/types/readers';
import {
  type Callback,
  noFields,
  storeRecord,
  withCallback,
  withData,
  withErr,
  withPayload,
} from './storeRecord';

const fetchingState = { fetching: true };

const address = storeRecord(
  {
    data: null as CustomerAddress[] | null,
    /** The one that `addressOneRequest` has loaded. */
    payload: null as CustomerAddress | null,
    /** The address that the product page checks deliveries for. */
    selected: null as CustomerAddress | null,
    fetching: false,
    /** The last creation or change succeeded. */
    success: false,
    /** Like `success`, but only a sign-out resets it. */
    addressCreateSuccess: false,
    err: null as string | null,
  },
  (define) => ({
    /** A `token` identifies a customer who isn't signed in. */
    addressRequest: define(
      (data?: { token?: string }, callback?: Callback) => withCallback(data, callback),
      fetchingState,
    ),
    addressSuccess: define(withData<CustomerAddress[]>, (_, { data }) => ({
      fetching: false,
      data,
    })),
    /** Saves a new address or, where the draft has an `address_id`, a changed one. */
    addressCreateRequest: define(withCallback<AddressToSave>, fetchingState),
    addressCreateSuccess: define((data?: unknown) => ({ data }), {
      fetching: false,
      success: true,
      addressCreateSuccess: true,
    }),
    addressCreateFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
    addressPrimaryRequest: define(withCallback<{ address_id: Id }>, fetchingState),
    addressDeleteRequest: define(withCallback<{ address_id: Id }>, fetchingState),
    addressFailure: define(withErr, (_, { err }) => ({ fetching: false, success: false, err })),
    addressResetSuccess: define(noFields, { fetching: false, err: null, success: false }),
    addressInit: define(noFields, {
      fetching: false,
      payload: null,
      err: null,
      data: null,
      selected: null,
      success: false,
    }),

    // Offered to code added by a build: the app itself uses none of these.
    addressOneRequest: define(withData<{ address_id: Id }>, fetchingState),
    addressOneSuccess: define(withPayload<CustomerAddress>, (_, { payload }) => ({
      fetching: false,
      payload,
    })),
    addressSelect: define(
      (selected: CustomerAddress | null) => ({ selected }),
      (_, { selected }) => ({ selected }),
    ),
    addressServer: define((payload?: unknown) => ({ payload })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: AddressTypes } = address;
export default address.creators;
