import type { Action } from 'redux';
import { PhoneOrEmail } from '@/basics/contact';
import { lookFirst } from '@/http/lookFirst';
import { sendOnce } from '@/http/sendOnce';
import { setPart, setValue } from '@/http/setValue';
import AddressActions from '@/store/address';
import type { AddressDraft, CustomerAddress } from '@/types/address';
import type { ApiResponse } from '@/types/api';
import { type Id, isSameId } from '@/types/readers';
import type { ApiClient } from './ApiClient';
import { heldAddress } from './heldAddress';
import { baseListen, offered, type Steps, serveChange } from './workers';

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
    wording(address) === wording(draft);

const nameOf = (id: Id) => `address ${id}`;

/** A saved address in the form in which it is sent. */
const draftOf = ({ province, city, kecamatan, ...address }: CustomerAddress): AddressDraft => ({
  customer_id: '',
  first_name: address.first_name,
  last_name: address.last_name ?? '',
  full_address: address.full_address,
  phone: address.phone,
  post_code: address.post_code,
  province: { province_id: province.province_id },
  city: { city_id: city.city_id },
  kecamatan: { kecamatan_id: kecamatan.kecamatan_id },
  address_name: address.address_name,
  geolocation_address: address.geolocation_address,
  geolocation: address.geolocation,
  token: '',
});

type Change = (addresses: CustomerAddress[], id: Id) => CustomerAddress[];

const withPrimary: Change = (addresses, id) =>
  addresses.map((address) => {
    if (isSameId(address.address_id, id)) return { ...address, is_default: '1' };
    return address.is_default === '1' ? { ...address, is_default: '0' } : address;
  });

const without: Change = (addresses, id) =>
  addresses.filter(({ address_id }) => !isSameId(address_id, id));

/** Changes the saved addresses, in the record as well. */
const changing = <Request extends Action & { data: { address_id: Id } }>(
  name: (id: Id) => string,
  change: Change,
  send: (api: ApiClient, address: { address_id: Id }) => Promise<ApiResponse<null>>,
): Steps<Request, null> => ({
  ask: (api, { data }) => setValue(name(data.address_id), () => send(api, data)),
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
    resets,
  ),
  baseListen(
    offered(AddressActions.addressOneRequest),
    {
      ask: (api, { data }) => api.getAddress(data.address_id),
      success: AddressActions.addressOneSuccess,
      failure: AddressActions.addressFailure,
    },
    resets,
  ),
  serveChange(AddressActions.addressCreateRequest, {
    ask: (api, { data }) => {
      const read = () => api.getAddresses({ token: data.token });
      if (data.address_id !== undefined)
        return setPart(nameOf(data.address_id), data, (touched) =>
          lookFirst({
            read: async () =>
              heldAddress(data.address_id, await read(), 'Alamat ini sudah dihapus'),
            send: (held) => api.saveAddress({ ...draftOf(held), ...touched }),
          }),
        );
      return sendOnce({
        names: [`address ${wording(data)}`],
        choice: data,
        send: () => api.saveAddress(data),
        read,
        find: (held) => (held?.some(isSavedAs(data)) ? null : undefined),
        shownIn: 'daftar alamat Anda',
      });
    },
    success: () => AddressActions.addressCreateSuccess(),
    failure: AddressActions.addressCreateFailure,
  }),
  serveChange(
    AddressActions.addressPrimaryRequest,
    changing(
      () => 'primary address',
      withPrimary,
      (api, address) => api.makeAddressPrimary(address),
    ),
  ),
  serveChange(
    AddressActions.addressDeleteRequest,
    changing(nameOf, without, (api, address) => api.deleteAddress(address)),
  ),
];
