import AddressActions from '@/store/address';
import { baseListen } from '../workers';

export const externalAddressWatchers = [
  baseListen(
    AddressActions.addressOneRequest,
    {
      ask: (api, { data }) => api.getAddress(data.address_id),
      success: AddressActions.addressOneSuccess,
      failure: AddressActions.addressFailure,
    },
    [AddressActions.addressInit],
  ),
];
