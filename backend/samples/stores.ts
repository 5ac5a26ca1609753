import { stores as allStores } from '../catalogue';

const storeWith = (code: string) => {
  const store = allStores.find(({ store_code }) => store_code === code);
  if (!store) throw new Error(`There is no store ${code}`);
  return {
    store_code: store.store_code,
    store_name: store.store_name,
    address_line_2: store.address ?? '',
    geolocation: store.geolocation ?? '',
  };
};

/** The stores that the sample purchases come from. */
export const stores = { north: storeWith('H101'), south: storeWith('J201') };

export type StoreKey = keyof typeof stores;
