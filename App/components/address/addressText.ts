import { fullName, UpperCase } from '@/basics/format';
import type { CustomerAddress } from '@/types/address';

/** "KEBAYORAN BARU" → "Kebayoran baru" */
export const sentence = (name = '') => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/** The address in lines. Old addresses lack some of the parts. */
export const addressLines = (address: CustomerAddress): string[] =>
  [
    UpperCase(fullName(address)),
    address.phone,
    address.full_address,
    [address.kecamatan?.kecamatan_name, address.city?.city_name]
      .filter(Boolean)
      .map(sentence)
      .join(', '),
    [address.province?.province_name, address.post_code].filter(Boolean).join(' '),
  ].filter(Boolean);
