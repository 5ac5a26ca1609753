import { contactOf } from '@/basics/contact';
import { digitsOf } from '@/basics/typed';
import type { CustomerAddress } from '@/types/address';
import type { PickupAddress } from '@/types/returns';

export const INDONESIA = '102';

/** The phone field of a pickup takes only digits. */
export const phoneDigits = (text: string): string => digitsOf(contactOf(text));

/** A saved address as the place where returned goods are fetched. */
export const pickupAt = ({
  province,
  city,
  kecamatan,
  ...saved
}: CustomerAddress): Omit<PickupAddress, 'customer_id'> => ({
  address_id: saved.address_id,
  address_name: saved.address_name,
  first_name: saved.first_name,
  last_name: saved.last_name ?? '',
  phone: phoneDigits(saved.phone),
  full_address: saved.full_address,
  country_id: INDONESIA,
  province_id: province.province_id,
  province_name: province.province_name ?? '',
  city_id: city.city_id,
  city_name: city.city_name ?? '',
  kecamatan_id: kecamatan.kecamatan_id,
  kecamatan_code: kecamatan.kecamatan_code ?? '',
  kecamatan_name: kecamatan.kecamatan_name ?? '',
  post_code: saved.post_code,
});
