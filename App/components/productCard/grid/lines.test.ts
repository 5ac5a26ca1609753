import { keptLines, linesOf } from './lines';

const [sofa, table, lamp, shelf, bed] = ['Sofa', 'Meja', 'Lampu', 'Rak', 'Ranjang'].map((name) => ({
  name,
}));
const rows = (...some: ({ name: string } | undefined)[]) => some.flatMap((row) => row ?? []);

test.each([
  {
    what: 'another page',
    now: rows(sofa, table, lamp, shelf, bed),
    kept: [true, false, false],
  },
  {
    what: 'a changed product',
    now: rows({ name: 'Sofa' }, table, lamp),
    kept: [false, true],
  },
  { what: 'a removed product', now: rows(table, lamp), kept: [false] },
  {
    what: 'a row that spans all columns now',
    now: rows(sofa, table, lamp),
    wide: lamp,
    kept: [true, false],
  },
])('$what rerenders only the lines that it changes', ({ now, wide, kept }) => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  const lines = keptLines(
    before,
    linesOf(now, 2, (row) => row === wide),
  );
  expect(lines.flatMap((line) => line.rows)).toEqual(now);
  expect(lines.map((line) => before.includes(line))).toEqual(kept);
});

test('equal lines give the same list, or else the grid would rerender forever', () => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  expect(keptLines(before, linesOf(rows(sofa, table, lamp), 2))).toBe(before);
});
