export type StoreKey = 'north' | 'south';

/** The stores that the sample orders come from. */
export const stores: Record<
  StoreKey,
  { store_code: string; store_name: string; address_line_2: string; geolocation: string }
> = {
  north: {
    store_code: 'H101',
    store_name: 'Domvela Kelapa Gading',
    address_line_2: '',
    geolocation: '',
  },
  south: {
    store_code: 'J201',
    store_name: 'Domvela Fatmawati',
    address_line_2: '',
    geolocation: '',
  },
};
