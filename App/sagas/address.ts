import type { Action } from 'redux';
import { contactOf } from '@/basics/contact';
import { fullName } from '@/basics/format';
import { wordsOf } from '@/basics/inputText';
import { retryIdempotent, retryIdempotentPart } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import AddressActions from '@/store/address';
import type { AddressToSave, CustomerAddress } from '@/types/address';
import type { ApiResponse } from '@/types/api';
import { type Id, isSameId } from '@/types/readers';
import type { ApiClient } from './ApiClient';
import { baseListen, type Steps, serveChange } from './workers';

/** What tells two addresses apart, in one spelling. Not the pinpoint: the back end may round it. */
const wordingOf = (address: AddressToSave | CustomerAddress) =>
  [
    address.address_name,
    fullName(address),
    contactOf(address.phone),
    address.full_address,
    address.post_code,
    String(address.kecamatan?.kecamatan_id),
  ]
    .map(wordsOf)
    .join('\n');

const isSavedAs =
  (newAddress: AddressToSave) =>
  (address: CustomerAddress): boolean =>
    wordingOf(address) === wordingOf(newAddress);

const nameOf = (id: Id) => `address ${id}`;

/** By the second name, a later change of the address waits for its deletion, but can't replace it. */
const namesOfDeletion = (id: Id) => [nameOf(id), `deletion of ${nameOf(id)}`];

type Change = (addresses: CustomerAddress[], id: Id) => CustomerAddress[];

const withPrimary: Change = (addresses, id) =>
  addresses.map((address) => {
    if (isSameId(address.address_id, id)) return { ...address, is_default: '1' };
    return address.is_default === '1' ? { ...address, is_default: '0' } : address;
  });

const withoutAddress: Change = (addresses, id) =>
  addresses.filter(({ address_id }) => !isSameId(address_id, id));

/** Changes the saved addresses, in the record as well. */
const createSteps = <Request extends Action & { data: { address_id: Id } }>(
  names: (id: Id) => string[],
  change: Change,
  send: (api: ApiClient, address: { address_id: Id }) => Promise<ApiResponse<null>>,
): Steps<Request, null> => ({
  ask: (api, { data }) => retryIdempotentPart(names(data.address_id), null, () => send(api, data)),
  success: (_answer, { data }, _response, { address }) =>
    AddressActions.addressSuccess(change(address.data ?? [], data.address_id)),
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
    [AddressActions.addressInit],
  ),
  serveChange(AddressActions.addressCreateRequest, {
    ask: (api, { data }) => {
      const save = () => api.saveAddress(data);
      if (data.address_id !== undefined) return retryIdempotent(nameOf(data.address_id), save);
      return sendOnce({
        names: [`address ${wordingOf(data)}`],
        choice: data,
        send: save,
        read: () => api.getAddresses({ token: data.token }),
        isMade: (addresses) => addresses?.some(isSavedAs(data)),
        shownIn: 'daftar alamat Anda',
      });
    },
    success: () => AddressActions.addressCreateSuccess(),
    failure: AddressActions.addressCreateFailure,
  }),
  serveChange(
    AddressActions.addressPrimaryRequest,
    createSteps(
      () => ['primary address'],
      withPrimary,
      (api, address) => api.makeAddressPrimary(address),
    ),
  ),
  serveChange(
    AddressActions.addressDeleteRequest,
    createSteps(namesOfDeletion, withoutAddress, (api, address) => api.deleteAddress(address)),
  ),
];
