import { b2bConstraints } from './EnquiryConstraints';
import * as form from './FormConstraints';
import * as region from './RegionConstraints';

const chosenRegion = {
  province: { province_id: '490' },
  city: { city_id: '573' },
  kecamatan: { kecamatan_id: '7004' },
};
const address = {
  ...chosenRegion,
  address_name: 'Rumah',
  first_name: 'Rina',
  phone: '0812000001',
  full_address: 'Jl. Melati 4',
  post_code: '11620',
};
const profile = { first_name: 'Rina', email: 'rina@example.test', phone: '0812000001' };
const enquiry = { email: 'a@example.test', name: 'Rina', phone: '12345', message: 'Halo' };
const card = { company_id: 'NWK', member_id: 'NDR0001001', member_pin: '654321' };
const noDomvela = 'Member number Domvela tidak ditemukan';

test.each([
  [form.updateConstraints(profile), undefined],
  [form.updateConstraints({ ...profile, email: 'rina@' }), 'Email tidak valid'],
  [
    form.updateConstraints({ ...profile, phone: '081200001' }),
    'Panjang nomor telepon minimal 10 karakter',
  ],
  [form.addressConstraints(address), undefined],
  [
    form.addressConstraints({ ...address, phone: '0812 00', post_code: '' }),
    'Nomor telepon harus angka',
  ],
  [form.addressConstraints({ ...address, post_code: '1162A' }), 'Kode pos harus angka'],
  [form.addressConstraints({ ...address, city: null }), 'Kota tidak boleh kosong'],
  [region.addressConstraints(chosenRegion), undefined],
  [region.addressConstraints({}), 'Provinsi tidak boleh kosong'],
  [form.getPointConstraints(card), undefined],
  [form.getPointConstraints({ ...card, member_pin: '' }), 'Passkey tidak boleh kosong'],
  [form.redeemPointConstraints(card), 'Terjadi kesalahan, ulangi beberapa saat lagi'],
  [form.redeemPointConstraints({ ...card, balance: 0 }), undefined],
  [form.memberGroupZBTConstraints({ ZBT: 'TOM0001006' }), undefined],
  [form.memberGroupZBTConstraints({ ZBT: 'XTOM0001006' }), noDomvela],
  [form.memberGroupZBTConstraints({ ZBT: 'ORE000100' }), noDomvela],
  [form.memberGroupNWKConstraints({ NWK: 'NDR0001001' }), undefined],
  [form.memberGroupNWKConstraints({ NWK: 'N0001001DR' }), noDomvela],
  [form.memberGroupFMQConstraints({}), 'Member number Playmoor tidak ditemukan'],
  [b2bConstraints(enquiry), undefined],
  [b2bConstraints({ ...enquiry, phone: '1234' }), 'Panjang nomor telepon minimal 5 karakter'],
  [b2bConstraints({ phone: '1', email: 'x' }), 'Email tidak valid'],
])('a form is told %j', (message, expected) => {
  expect(message).toBe(expected);
});
