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

const plain = { banners: [], isRecommended: false, isComplete: false };

test.each<[string, number, Partial<typeof plain> | { banners: object[] }, number, string]>([
  ['banners after their rows', 12, { banners }, 2, '4 banner 6 banner 2'],
  ['the same in four columns', 24, { banners }, 4, '8 banner 12 banner 4'],
  ['a banner beyond the end waits', 8, { banners }, 2, '4 banner 4'],
  ['a banner without a place', 2, { banners: [{}] }, 2, '2'],
  ['a banner above all', 2, { banners: [{ after_row: 0 }] }, 2, 'banner 2'],
  ['recommendations', 8, { isRecommended: true }, 2, '6 recommendation 2'],
  ['recommendations of a short list', 3, { isRecommended: true }, 2, '3 recommendation'],
  ['no question yet', 39, {}, 2, '39'],
  ['the question below a short list', 39, { isComplete: true }, 2, '39 feedback'],
  ['the question in a long one', 44, { isComplete: true }, 4, '40 feedback 4'],
  [
    'the question before a banner in its place',
    60,
    { banners: [...banners, { after_row: 18 }] },
    2,
    '4 banner 6 banner 26 feedback banner 24',
  ],
])('%s', (_, count, between, columns, shape) => {
  expect(shapeOf(hits(count), { ...plain, ...between }, columns)).toBe(shape);
});
