import { keptLines, linesOf } from './lines';

const [sofa, table, lamp, shelf, bed] = ['Sofa', 'Meja', 'Lampu', 'Rak', 'Ranjang'].map((name) => ({
  name,
}));
const rows = (...some: ({ name: string } | undefined)[]) => some.flatMap((row) => row ?? []);

test.each([
  {
    what: 'another page',
    now: rows(sofa, table, lamp, shelf, bed),
    areKept: [true, false, false],
  },
  {
    what: 'a changed product',
    now: rows({ name: 'Sofa' }, table, lamp),
    areKept: [false, true],
  },
  { what: 'a removed product', now: rows(table, lamp), areKept: [false] },
  {
    what: 'a row that spans all columns now',
    now: rows(sofa, table, lamp),
    wideRow: lamp,
    areKept: [true, false],
  },
])('$what rerenders only the lines that it changes', ({ now, wideRow, areKept }) => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  const lines = keptLines(
    before,
    linesOf(now, 2, (row) => row === wideRow),
  );
  expect(lines.flatMap((line) => line.rows)).toEqual(now);
  expect(lines.map((line) => before.includes(line))).toEqual(areKept);
});

test('equal lines give the same list, or else the grid would rerender forever', () => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  expect(keptLines(before, linesOf(rows(sofa, table, lamp), 2))).toBe(before);
});
