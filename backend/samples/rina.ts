import type { CustomerAddress } from '@/types/address';

const contact = {
  first_name: 'Rina',
  last_name: 'Wulandari',
  phone: '081200000001',
};

const address: CustomerAddress = {
  ...contact,
  address_id: 501,
  address_name: 'Rumah',
  full_address: 'Jl. Meruya Ilir No. 12, RT 03 RW 05',
  post_code: '11620',
  province: { province_id: '490', province_name: 'DKI JAKARTA' },
  city: { city_id: '573', city_name: 'KOTA. JAKARTA BARAT' },
  kecamatan: { kecamatan_id: '7004', kecamatan_name: 'KEMBANGAN' },
  geolocation: '-6.1914,106.7386',
  geolocation_address: 'Jl. Meruya Ilir, Kembangan, Jakarta Barat',
  is_default: '1',
};

/** The customer whom most samples belong to. */
export const rina = {
  ...contact,
  customer_id: 1001,
  full_name: `${contact.first_name} ${contact.last_name}`,
  email: 'rina@example.test',
  address,
};
