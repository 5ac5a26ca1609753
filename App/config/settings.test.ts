import { address, host } from './settings';

test('a setting has one form, however it is written; the error for a wrong one names it', () => {
  const root = 'https://api.example.com/v2';
  const spellings = [root, `${root}/`, ' api.example.com/v2// '];
  expect(spellings.map((each) => address(each, 'http://sample/'))).toEqual(
    Array(3).fill(`${root}/`),
  );
  expect(spellings.map((each) => address(each, 'http://sample'))).toEqual(Array(3).fill(root));
  expect(address(' ', 'http://sample/')).toBe('http://sample/');
  expect(host('https://Link.example.com/newretail?id=', '')).toBe('link.example.com');

  const wrongAddresses = [
    'htps://api.example.com',
    'https:/api.example.com',
    'shop',
    'my shop.com',
    '//a.b',
  ];
  for (const each of wrongAddresses) {
    process.env.EXPO_PUBLIC_WRONG = each;
    expect(() => address(each, 'http://sample/')).toThrow('EXPO_PUBLIC_WRONG');
  }
});
