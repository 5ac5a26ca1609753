import type { Action } from 'redux';
import { PhoneOrEmail } from '@/basics/contact';
import { answered, failedBy, succeeded } from '@/http/outcome';
import { madeIn, sendOnce } from '@/http/sendOnce';
import AddressActions from '@/store/address';
import type { AddressDraft, CustomerAddress } from '@/types/address';
import type { ApiResponse } from '@/types/api';
import { type Id, isSameId } from '@/types/readers';
import type { ApiClient } from './ApiClient';
import { baseListen, baseListenInOrder, type Steps, write } from './workers';

const resets = [AddressActions.addressInit];

/** The parts that make two addresses the same, in one spelling. */
const wording = (address: AddressDraft | CustomerAddress) =>
  [
    address.address_name,
    address.first_name,
    address.last_name ?? '',
    PhoneOrEmail(address.phone).phone ?? address.phone,
    address.full_address,
    address.post_code,
    String(address.kecamatan?.kecamatan_id),
    address.geolocation,
  ]
    .map((part) => part.trim().toLowerCase())
    .join('\n');

const isSavedAs =
  (draft: AddressDraft) =>
  (address: CustomerAddress): boolean =>
    (!draft.address_id || isSameId(address.address_id, draft.address_id)) &&
    wording(address) === wording(draft);

type Change = (addresses: CustomerAddress[], id: Id) => CustomerAddress[];

const withPrimary: Change = (addresses, id) =>
  addresses.map((address) => {
    if (isSameId(address.address_id, id)) return { ...address, is_default: '1' };
    return address.is_default === '1' ? { ...address, is_default: '0' } : address;
  });

const without: Change = (addresses, id) =>
  addresses.filter(({ address_id }) => !isSameId(address_id, id));

/**
 * Changes the saved addresses. After a lost answer they are loaded: if the change would alter
 * nothing in them, it was made.
 */
const changing = <Request extends Action & { data: { address_id: Id } }>(
  change: Change,
  send: (api: ApiClient, address: { address_id: Id }) => Promise<ApiResponse<null>>,
): Steps<Request, CustomerAddress[]> => ({
  ask: async (api, { type, data }, state) => {
    const response = await sendOnce(
      [type, data],
      () => send(api, data),
      async () =>
        madeIn(
          await api.getAddresses({}),
          (held = []) => JSON.stringify(change(held, data.address_id)) === JSON.stringify(held),
        ),
    );
    return succeeded(response)
      ? answered(change(state.address.data ?? [], data.address_id))
      : failedBy(response);
  },
  success: AddressActions.addressSuccess,
  failure: AddressActions.addressFailure,
});

export const addressWatchers = [
  baseListen(
    AddressActions.addressRequest,
    {
      ask: (api, { data }) => api.getAddresses({ token: data?.token }),
      success: AddressActions.addressSuccess,
      failure: AddressActions.addressFailure,
    },
    resets,
  ),
  baseListen(
    AddressActions.addressOneRequest,
    {
      ask: (api, { data }) => api.getAddress(data.address_id),
      success: AddressActions.addressOneSuccess,
      failure: AddressActions.addressFailure,
    },
    resets,
  ),
  baseListenInOrder([
    write(AddressActions.addressCreateRequest, {
      ask: (api, { data }) =>
        sendOnce(
          ['address', data],
          () => api.saveAddress(data),
          async () =>
            madeIn(await api.getAddresses({ token: data.token }), (held = []) =>
              held.some(isSavedAs(data)),
            ),
        ),
      success: () => AddressActions.addressCreateSuccess(),
      failure: AddressActions.addressCreateFailure,
    }),
    write(
      AddressActions.addressPrimaryRequest,
      changing(withPrimary, (api, address) => api.makeAddressPrimary(address)),
    ),
    write(
      AddressActions.addressDeleteRequest,
      changing(without, (api, address) => api.deleteAddress(address)),
    ),
  ]),
];
