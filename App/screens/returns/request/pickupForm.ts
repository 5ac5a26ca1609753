import { fullName, splitName } from '@/basics/format';
import {
  type Level,
  placesOf,
  type RegionIds,
  type RegionLists,
} from '@/components/delivery/district/regions';
import { INDONESIA, pickupAt } from '@/shop/pickupAddress';
import type { CustomerAddress } from '@/types/address';
import { isSameId } from '@/types/readers';
import type { PickupAddress } from '@/types/returns';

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

export function formOf(saved: CustomerAddress): PickupForm {
  const { first_name: _first, last_name: _last, ...place } = pickupAt(saved);
  return { ...place, name: fullName(saved) };
}

/** Another region for the form. The names come from the lists of the region picker. */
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

/** What the given fields say of the place. */
export function placeOf(form: PickupForm): Omit<PickupAddress, 'customer_id'>;
export function placeOf(form: Partial<PickupForm>): Partial<PickupAddress>;
export function placeOf({ name, ...form }: Partial<PickupForm>) {
  return { ...form, ...(name !== undefined && splitName(name)) };
}
