import { contactOf } from '@/basics/contact';
import { fullName, splitName } from '@/basics/format';
import { oneLineOf } from '@/basics/inputText';
import type { RegionIds } from '@/components/delivery/district/regions';
import type { AddressToSave, CustomerAddress } from '@/types/address';
import { type Id, isSameId } from '@/types/readers';
import type { Pinpoint } from './pin/PinpointMap';

/** The fields of an address. Values that only fit together share one field. */
export interface AddressForm {
  address_name: string;
  /** First and last name of the recipient. */
  name: string;
  phone: string;
  post_code: string;
  /** The street, with the pin that marks the house for couriers, and the district of that pin. */
  place: Pinpoint & Pick<AddressToSave, 'full_address'> & { district: Id };
  region: Pick<AddressToSave, 'province' | 'city' | 'kecamatan'>;
}

const noPinpoint: Pinpoint = { geolocation: '', geolocation_address: '' };

const emptyForm: AddressForm = {
  address_name: '',
  name: '',
  phone: '',
  post_code: '',
  place: { full_address: '', ...noPinpoint, district: '' },
  region: {
    province: { province_id: '' },
    city: { city_id: '' },
    kecamatan: { kecamatan_id: '' },
  },
};

export const formOf = (address?: CustomerAddress | null): AddressForm => {
  if (!address) return emptyForm;
  const { address_name, phone, post_code, province, city, kecamatan } = address;
  const { full_address, geolocation, geolocation_address } = address;
  return {
    address_name,
    name: oneLineOf(fullName(address)),
    phone,
    post_code,
    place: { full_address, geolocation, geolocation_address, district: kecamatan.kecamatan_id },
    region: { province, city, kecamatan },
  };
};

/** The fields that another region changes. The pin is removed when the district changes. */
export function withRegion(
  { place }: AddressForm,
  { province, city, kecamatan }: RegionIds,
): Partial<AddressForm> {
  const region = {
    province: { province_id: province },
    city: { city_id: city },
    kecamatan: { kecamatan_id: kecamatan },
  };
  if (!kecamatan || isSameId(kecamatan, place.district)) return { region };
  return { region, place: { ...place, ...noPinpoint, district: kecamatan } };
}

/** The address as the back end takes it; its region has only ids. */
export function addressFieldsOf({ name, phone, place, region, ...texts }: AddressForm) {
  const { district: _, ...streetAndPin } = place;
  const { province, city, kecamatan } = region;
  return {
    ...texts,
    ...splitName(name),
    phone: contactOf(phone),
    ...streetAndPin,
    province: { province_id: province.province_id },
    city: { city_id: city.city_id },
    kecamatan: { kecamatan_id: kecamatan.kecamatan_id },
  };
}
