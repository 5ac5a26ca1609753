import type { ListedHit } from '@/types/search';
import { rowsOf } from './listRows';

const hits = (count: number) =>
  Array.from({ length: count }, (_, at) => ({ objectID: String(at) }) as ListedHit);

/** "2 banner 4": two products, a banner, four products. */
const shapeOf = (...list: Parameters<typeof rowsOf>) =>
  rowsOf(...list)
    .map(({ type }) => (type === 'product' ? '.' : type))
    .join(' ')
    .replace(/\.( \.)*/g, ({ length }) => String((length + 1) / 2));

const banners = [{ after_row: 2 }, { after_row: 5 }];

test.each<[string, number, Parameters<typeof rowsOf>[1], number, string]>([
  ['banners after their rows', 12, { banners, isRecommended: false }, 2, '4 banner 6 banner 2'],
  ['the same in four columns', 24, { banners, isRecommended: false }, 4, '8 banner 12 banner 4'],
  ['a banner beyond the end waits', 8, { banners, isRecommended: false }, 2, '4 banner 4'],
  ['recommendations', 8, { banners: [], isRecommended: true }, 2, '6 recommendation 2'],
  ['recommendations of a short list', 3, { banners, isRecommended: true }, 2, '3 recommendation'],
  ['no question yet', 39, { banners: [], isRecommended: false }, 2, '39'],
  ['the question at the end', 40, { banners: [], isRecommended: false }, 4, '40 feedback'],
  [
    'the question after banners',
    60,
    { banners: [...banners, { after_row: 18 }], isRecommended: false },
    2,
    '4 banner 6 banner 26 feedback banner 24',
  ],
  ['banners without a place', 2, { banners: [{}], isRecommended: false }, 2, '2'],
])('%s', (_, count, between, columns, shape) => {
  expect(shapeOf(hits(count), between, columns)).toBe(shape);
});
