import type { AddressToSave, CustomerAddress } from '@/types/address';
import { type Answers, type Call, Refusal } from '../answer';
import { citiesOf, kecamatanOf, provinces } from '../catalogue';
import type { SampleState } from '../state';
import { customerOf } from './customers';
import { customerWithToken } from './storedOrder';

/** The signed-in customer or, with the token of an order, the customer who placed it. */
const ownerOf = (call: Pick<Call, 'state' | 'customerId'>, token?: string) =>
  customerOf(token ? { ...call, customerId: customerWithToken(call.state, token) } : call);

const highestId = (state: SampleState) =>
  Math.max(
    500,
    ...Object.values(state.customers).flatMap(({ addresses }) =>
      addresses.map(({ address_id }) => Number(address_id)),
    ),
  );

const withId =
  (id: number | string) =>
  ({ address_id }: CustomerAddress) =>
    address_id === Number(id);

export const primaryFirst = (addresses: CustomerAddress[]) =>
  addresses.toSorted((one, other) => Number(other.is_default) - Number(one.is_default));

/** Fields that couriers need, with the names that shoppers see. */
const requiredFields = {
  address_name: 'Nama alamat',
  first_name: 'Nama penerima',
  phone: 'No telepon',
  full_address: 'Alamat',
  post_code: 'Kode pos',
} as const;

function checkFilled(newAddress: AddressToSave) {
  for (const [field, name] of Object.entries(requiredFields))
    if (!newAddress[field as keyof typeof requiredFields]?.trim())
      throw new Refusal(`${name} tidak boleh kosong`);
}

/** An address as it is stored. Forms send only the ids of the province, city and district. */
function storedForm({ customer_id: _id, token: _token, address_id: _at, ...form }: AddressToSave) {
  const provinceId = String(form.province.province_id);
  const cityId = String(form.city.city_id);
  const province = provinces.find(({ province_id }) => province_id === provinceId);
  const city = citiesOf(provinceId).find(({ city_id }) => city_id === cityId);
  const kecamatan = kecamatanOf(cityId).find(
    ({ kecamatan_id }) => kecamatan_id === String(form.kecamatan.kecamatan_id),
  );
  if (!province || !city || !kecamatan) throw new Refusal('Kecamatan tidak ditemukan');
  return { ...form, province, city, kecamatan };
}

export const addressAnswers = {
  getAddresses: (call) => primaryFirst(ownerOf(call, call.values[0].token).addresses),

  getAddress: (call) => {
    const address = customerOf(call).addresses.find(withId(call.values[0]));
    if (!address) throw new Refusal('Alamat tidak ditemukan');
    return address;
  },

  saveAddress: (call) => {
    const [newAddress] = call.values;
    checkFilled(newAddress);
    const owner = ownerOf(call, newAddress.token);
    const oldAddress = newAddress.address_id && owner.addresses.find(withId(newAddress.address_id));
    if (newAddress.address_id && !oldAddress) throw new Refusal('Alamat tidak ditemukan');
    if (oldAddress) Object.assign(oldAddress, storedForm(newAddress));
    else
      owner.addresses.push({
        ...storedForm(newAddress),
        address_id: highestId(call.state) + 1,
        is_default: owner.addresses.length ? '0' : '1',
      });
    return null;
  },

  makeAddressPrimary: (call) => {
    const owner = customerOf(call);
    const isChosen = withId(call.values[0].address_id);
    if (!owner.addresses.some(isChosen)) throw new Refusal('Alamat tidak ditemukan');
    owner.addresses = owner.addresses.map((address) => ({
      ...address,
      is_default: isChosen(address) ? '1' : '0',
    }));
    return null;
  },

  deleteAddress: (call) => {
    const owner = customerOf(call);
    const isChosen = withId(call.values[0].address_id);
    owner.addresses = primaryFirst(owner.addresses).filter((address) => !isChosen(address));
    const [firstAddress] = owner.addresses;
    if (firstAddress) firstAddress.is_default = '1';
    return null;
  },
} satisfies Answers;
