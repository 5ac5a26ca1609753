import { get, post } from '@/http/define';
import { type AddressDraft, CustomerAddress } from '@/types/address';
import { type Id, list, nothing } from '@/types/readers';
import { guestsToo, signedIn } from './options';

export const addresses = {
  /** A `token` stands for a customer who isn't signed in. */
  getAddresses: post(() => list(CustomerAddress))<[owner: { token?: string }]>(
    '/customer/address/list',
    {
      ...guestsToo,
      shows: ['addresses'],
    },
  ),
  getAddress: get(() => CustomerAddress)<[id: Id]>('/customer/address/:address_id', {
    ...signedIn,
    shows: ['addresses'],
  }),
  saveAddress: post(() => nothing)<[address: AddressDraft]>('/customer/address', {
    ...guestsToo,
    changes: ['addresses'],
  }),
  makeAddressPrimary: post(() => nothing)<[address: { address_id: Id }]>(
    '/customer/address/primary',
    {
      ...signedIn,
      changes: ['addresses'],
    },
  ),
  deleteAddress: post(() => nothing)<[address: { address_id: Id }]>('/customer/address/delete', {
    ...signedIn,
    changes: ['addresses'],
  }),
};
