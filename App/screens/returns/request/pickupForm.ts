import { contactOf } from '@/basics/contact';
import { fullName, splitName } from '@/basics/format';
import { digitsOf } from '@/basics/inputText';
import {
  type Level,
  placesOf,
  type RegionIds,
  type RegionLists,
} from '@/components/delivery/district/regions';
import type { CustomerAddress } from '@/types/address';
import { isSameId } from '@/types/readers';
import type { PickupAddress } from '@/types/returns';

const INDONESIA = '102';

/** The phone field of a pickup takes only digits. */
export const phoneDigits = (text: string): string => digitsOf(contactOf(text));

/** The form for the pickup address. */
export interface PickupForm
  extends Omit<PickupAddress, 'customer_id' | 'first_name' | 'last_name'> {
  name: string;
}

export const emptyForm: PickupForm = {
  address_id: 0,
  address_name: '',
  name: '',
  phone: '',
  full_address: '',
  country_id: INDONESIA,
  province_id: '',
  province_name: '',
  city_id: '',
  city_name: '',
  kecamatan_id: '',
  kecamatan_code: '',
  kecamatan_name: '',
  post_code: '',
};

/** A saved address as the place where returned goods are fetched. */
export const formOf = ({ province, city, kecamatan, ...saved }: CustomerAddress): PickupForm => ({
  address_id: saved.address_id,
  address_name: saved.address_name,
  name: fullName(saved),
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

/** The fields that another region changes. New names come from the region picker's lists. */
export function regionFields(
  form: PickupForm,
  ids: RegionIds,
  lists: RegionLists,
): Partial<PickupForm> {
  const places = placesOf(lists);
  const nameOf = (level: Level) =>
    isSameId(ids[level], form[`${level}_id`])
      ? form[`${level}_name`]
      : (places[level]?.find(({ id }) => isSameId(id, ids[level]))?.name ?? '');
  return {
    province_id: ids.province,
    province_name: nameOf('province'),
    city_id: ids.city,
    city_name: nameOf('city'),
    kecamatan_id: ids.kecamatan,
    kecamatan_name: nameOf('kecamatan'),
    kecamatan_code: isSameId(ids.kecamatan, form.kecamatan_id) ? form.kecamatan_code : '',
  };
}

/** The region is optional; all other fields are required. */
export const isFilled = ({ address_name, name, phone, post_code, full_address }: PickupForm) =>
  [address_name, name, phone, post_code, full_address].every(Boolean);

export const pickupAddressOf = ({
  name,
  ...form
}: PickupForm): Omit<PickupAddress, 'customer_id'> => ({
  ...form,
  ...splitName(name),
});
