import { purchaseLink } from '@/components/membership/purchaseLink';
import { withMemberCards } from '@/shop/profileForms';
import type { UserProfile } from '@/types/customer';

const user = {
  first_name: 'Putu Ayu',
  last_name: 'Lestari',
  email: 'putu+rumah@example.test',
  phone: '081300001111',
  birth_date: '1990-05-07',
  group: { NWK: 'NDR0001001' },
} as UserProfile;

test('a changed card is sent with the whole profile and the cards from before', () => {
  expect(withMemberCards(user, { group: { ZBT: 'ORE0002001' } })).toMatchObject({
    first_name: 'Putu',
    last_name: 'Ayu Lestari',
    birth_date: '1990-5-7',
    group: { ZBT: 'ORE0002001', NWK: 'NDR0001001', FMQ: '' },
    oldGroup: { ZBT: '', NWK: 'NDR0001001', FMQ: '' },
  });
  const freshUser = {
    ...user,
    first_name: 'Sari',
    last_name: '',
    birth_date: undefined,
    group: undefined,
  };
  expect(withMemberCards(freshUser, { group: { FMQ: 'NJC0003001' } })).toMatchObject({
    first_name: 'Sari',
    last_name: '',
    birth_date: undefined,
    group: { ZBT: '', NWK: '', FMQ: 'NJC0003001' },
    oldGroup: {},
  });
});

test('special characters survive in the link of a purchase', () => {
  const link = purchaseLink({ page: 'https://m.domvela.example/checkout', sku: '7', user });
  expect(link).toContain('checkout?sku=7&qty=1&name=Putu%20Ayu%20Lestari&email=putu%2Brumah%40');
  expect(link).toMatch(/&phone=081300001111&temp_member=$/);
  expect(new URL(link).searchParams.get('email')).toBe(user.email);
});
