import type { ListedHit, SearchBanner } from '@/types/search';
import { rowsOf } from './listRows';

const hits = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ objectID: String(index) }) as ListedHit);

/** "2 banner 4": two products, a banner, four products. */
const shapeOf = (...list: Parameters<typeof rowsOf>) =>
  rowsOf(...list)
    .map(({ type }) => (type === 'product' ? '.' : type))
    .join(' ')
    .replace(/\.( \.)*/g, ({ length }) => String((length + 1) / 2));

const banners = [{ after_row: 2 }, { after_row: 5 }];

test.each<[string, number, SearchBanner[], number, string]>([
  ['banners after their rows', 12, banners, 2, '4 banner 6 banner 2'],
  ['the same in four columns', 24, banners, 4, '8 banner 12 banner 4'],
  ['a banner beyond the end waits', 8, banners, 2, '4 banner 4'],
  ['a banner without a place', 2, [{}], 2, '2'],
  ['a banner above all', 2, [{ after_row: 0 }], 2, 'banner 2'],
  ['no banner where nothing was found', 0, [{ after_row: 0 }], 2, ''],
  ['no question yet', 39, [], 2, '39'],
  ['the question below 40 cells', 40, [], 2, '40 feedback'],
  ['the question in a long list', 44, [], 4, '40 feedback 4'],
  ['banners count as cells', 60, banners, 2, '4 banner 6 banner 26 feedback 24'],
])('%s', (_, count, between, columns, shape) => {
  expect(shapeOf(hits(count), between, columns)).toBe(shape);
});
