import { CustomerAddress } from './address';
import { DigitalStamp } from './cart';
import { UserProfile } from './customer';
import { Multivariants } from './product';
import { asItCame, type Reader, type Returned, read, withRaw } from './readers';
import { ReturnOrderItem } from './returns';

test('an address is read though its places have only names', () => {
  const places = {
    kecamatan: { kecamatan_name: 'TEBET' },
    city: { city_name: 'JAKARTA SELATAN' },
    province: { province_name: 'DKI JAKARTA' },
  };
  expect(read(CustomerAddress, { address_id: 7, ...places })).toMatchObject(places);
});

test('each variant keeps its own choices', () => {
  const input = { variants_structure: { combinations: [null, 'size~M', ['size~L']] } };
  expect(read(Multivariants, input)?.variants_structure?.combinations).toEqual([
    [],
    ['size~M'],
    ['size~L'],
  ]);
});

test.each<[string, Reader<Returned<object>>, object, object]>([
  [
    'the stamps of a line',
    withRaw(DigitalStamp),
    { is_digital_stamp: 10, stamp_used: '5' },
    { is_digital_stamp: true, stamp_used: 5 },
  ],
  [
    'a profile',
    UserProfile,
    { customer_id: 7, phone: null, is_paid_member: '0', sex: '1', city: { id: 3 }, birth_place: 9 },
    { phone: '', is_paid_member: false, sex: 1, city: { id: 3 }, birth_place: 9 },
  ],
  ['a bought item', ReturnOrderItem, { sku: 7, price: '5000' }, { sku: '7', price: 5000 }],
])('%s goes back as it came', (_, schema, input, expected) => {
  const record = read(schema, input);
  expect(record).toMatchObject(expected);
  expect(record && asItCame(record)).toEqual(input);
});
