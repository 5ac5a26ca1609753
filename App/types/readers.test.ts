import {
  alignedList,
  asItCame,
  byKey,
  flag,
  id,
  list,
  maybe,
  needed,
  number,
  oneOrMore,
  oneOrZero,
  orEmpty,
  orNull,
  type Reader,
  read,
  record,
  text,
  withRaw,
} from './readers';

const Picture = record({ url: text });
const Chair = record({
  chair_id: id,
  price: number,
  picture: maybe(Picture),
  isNew: maybe(flag),
});
const Page = record({ total: number, chairs: list(Chair), cover: Picture });

const Shelf = record({ boards: needed(orEmpty(list(text))) });

const chair = { chair_id: 'K-1', price: 5 };
const page = { total: 1, chairs: [chair], cover: { url: 'a' } };

test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['null and other kinds', Chair, { ...chair, picture: null, isNew: {} }, chair],
  ['an empty list for a record', Chair, { ...chair, picture: [] }, chair],
  ['numbers as texts', Chair, { ...chair, price: ' 5 ' }, chair],
  ['a minus at the end', Chair, { ...chair, price: '25-' }, { ...chair, price: -25 }],
  ['a list as a yes', Chair, { ...chair, isNew: ['x'] }, { ...chair, isNew: true }],
  ['a yes as 1', record({ isMember: maybe(oneOrZero) }), { isMember: true }, { isMember: 1 }],
  [
    'places that stay',
    record({ chairs: alignedList(Chair) }),
    { chairs: { 1: chair } },
    { chairs: [null, chair] },
  ],
  ['a text that is no number', Chair, { ...chair, price: 'x' }, { ...chair, price: 0 }],
  ['an identifier as it came', Chair, { ...chair, chair_id: 7 }, { ...chair, chair_id: 7 }],
  ['a flag as a text', Chair, { ...chair, isNew: '0' }, { ...chair, isNew: false }],
  ['a code as a number', Picture, { url: 7 }, { url: '7' }],
  ['a date that was never set', Picture, { url: '0000-00-00 00:00:00' }, { url: '' }],
  [
    'what is missing',
    Page,
    { total: 1, more: [null] },
    { total: 1, more: [null], chairs: [], cover: { url: '' } },
  ],
  ['entries that don’t fit', Page, { ...page, chairs: [null, chair, {}, 7] }, page],
  ['an empty record for a list', Page, { ...page, chairs: {} }, { ...page, chairs: [] }],
  [
    'null where it has a meaning',
    byKey(orNull(text)),
    { NWK: null, ZBT: 7 },
    { NWK: null, ZBT: '7' },
  ],
  ['null for a whole record', orEmpty(Page), null, { total: 0, chairs: [], cover: { url: '' } }],
  ['a record of other fields', Chair, { name: 'x' }, { chair_id: '', price: 0, name: 'x' }],
  ['a list without its first entry', Page, { ...page, chairs: { 1: chair } }, page],
  ['a lone entry', oneOrMore(Chair), chair, [chair]],
  ['a record without a field that it needs', Shelf, { picture: { url: 'a' } }, undefined],
  ['null for the list that it needs', Shelf, { boards: null }, { boards: [] }],
])('%s', (_, schema, input, expected) => {
  expect(read(schema, input)).toEqual(expected);
});

test('a record that is sent back is read, but goes back as it came, also after the phone has kept it', () => {
  const input = { isNew: 10, price: '5' };
  const chair = read(withRaw(Chair), input);
  expect(chair).toMatchObject({ isNew: true, price: 5 });
  const keptChair = read(withRaw(Chair), JSON.parse(JSON.stringify(chair)));
  expect(keptChair && asItCame(keptChair)).toEqual(input);
});

test('what fits is given back itself, without a copy', () => {
  expect(read(Page, page)).toBe(page);
});
