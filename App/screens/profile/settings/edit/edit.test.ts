import { profileFormOf } from '@/shop/profileForms';
import type { UserProfile } from '@/types/customer';
import { conflictOf } from './contactMismatch';
import { trackedUpdate } from './profileValues';

const member_detail = {
  id_card: 'NDR0001001',
  is_email_verified: 1,
  is_phone_verified: 1,
  member_email: 'rina@example.test',
  member_phone: '081200000001',
};
const rina: UserProfile = {
  customer_id: 1001,
  first_name: 'Rina',
  last_name: 'Wulandari',
  email: 'rina@example.test',
  phone: '081200000001',
  is_phone_valid: true,
  is_member: 1,
  is_paid_member: true,
  is_allow_upgrade_member: false,
  ktp: '3173014505900001',
  sex: 0,
  marital_status: 0,
  birth_date: '1990-05-05',
  member_detail,
};

test.each([
  ['1990-05-05', '1990-05-05'],
  ['1990-5-5', '1990-01-01'],
  ['1990-02-31', '1990-01-01'],
  [undefined, '1990-01-01'],
])('the birthday %s is filled in as %s', (birth_date, day) => {
  expect(profileFormOf({ ...rina, birth_date }).birth_date).toBe(day);
});

test('fields that the form does not show are sent back unchanged, and analytics get no identity number', () => {
  const place = { city: 'Jakarta Barat', address: 'Jl. Melati 4' };
  const update = profileFormOf({ ...rina, ...place });
  expect(update).toEqual({
    full_name: 'Rina Wulandari',
    birth_date: '1990-05-05',
    ktp: '3173014505900001',
    marital_status: 0,
    sex: 0,
    ...place,
    birth_place: 'unknown',
  });
  expect(profileFormOf({ ...rina, sex: undefined }).sex).toBe(-1);
  expect(trackedUpdate(update)).toMatchObject({ 'ID Card': '0001', Status: 'Lainnya' });
});

const phone = { kind: 'phone', account: '081200000001' };
test.each([
  ['two ways of writing one number', { member_phone: '+62 812-0000-0001' }, null],
  ['a placeholder for a number', { member_phone: '0000', member_email: 'lama@x.id' }, phone],
  ['another number', { member_phone: '+62 812-9999999' }, { ...phone, member: '+62 812-9999999' }],
  [
    'another address',
    { member_email: 'Lama@x.id' },
    { kind: 'email', account: 'rina@example.test', member: 'Lama@x.id' },
  ],
])('%s in the member record', (_, changed, conflict) => {
  const user = { ...rina, member_detail: { ...member_detail, ...changed } };
  expect(conflictOf(user)).toEqual(conflict);
  expect(conflictOf({ ...user, is_paid_member: false })).toBeNull();
});
