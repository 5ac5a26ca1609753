import { get, post } from '@/http/define';
import { type AddressToSave, CustomerAddress } from '@/types/address';
import { type Id, list, nothing } from '@/types/readers';
import { guestsToo, signedIn } from './options';

export const addresses = {
  /** A `token` identifies a customer who isn't signed in. */
  getAddresses: post(() => list(CustomerAddress))<[owner: { token?: string }]>(
    '/customer/address/list',
    {
      ...guestsToo,
      providesTags: ['addresses'],
    },
  ),
  saveAddress: post(() => nothing)<[address: AddressToSave]>('/customer/address', {
    ...guestsToo,
    invalidatesTags: ['addresses'],
  }),
  makeAddressPrimary: post(() => nothing)<[address: { address_id: Id }]>(
    '/customer/address/primary',
    {
      ...signedIn,
      invalidatesTags: ['addresses'],
    },
  ),
  deleteAddress: post(() => nothing)<[address: { address_id: Id }]>('/customer/address/delete', {
    ...signedIn,
    invalidatesTags: ['addresses'],
  }),

  // Offered to code added by a build: the app itself uses none of these.
  getAddress: get(() => CustomerAddress)<[id: Id]>('/customer/address/:address_id', {
    ...signedIn,
    providesTags: ['addresses'],
  }),
};
