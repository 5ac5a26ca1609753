import { idsOf, withPlace } from './regions';

test('a new city clears the chosen district, but not the province', () => {
  const ids = idsOf({
    province: { province_id: 490, province_name: 'DKI JAKARTA' },
    city: { city_id: '573' },
    kecamatan: { kecamatan_id: '7004' },
  });
  expect(withPlace(ids, 'city', '574')).toEqual({ province: 490, city: '574', kecamatan: '' });
});
