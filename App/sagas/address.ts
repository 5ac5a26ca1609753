import AddressActions from '@/store/address';
import { baseListen, baseListenInOrder, write } from './workers';

const resets = [AddressActions.addressInit];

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
      ask: (api, { data }) => api.saveAddress(data),
      success: AddressActions.addressCreateSuccess,
      failure: AddressActions.addressCreateFailure,
    }),
    write(AddressActions.addressPrimaryRequest, {
      ask: (api, { data }) => api.makeAddressPrimary(data),
      success: AddressActions.addressSuccess,
      failure: AddressActions.addressFailure,
    }),
    write(AddressActions.addressDeleteRequest, {
      ask: (api, { data }) => api.deleteAddress(data),
      success: AddressActions.addressSuccess,
      failure: AddressActions.addressFailure,
    }),
  ]),
];
