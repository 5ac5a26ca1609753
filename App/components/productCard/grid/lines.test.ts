import { keptLines, linesOf } from './lines';

const [sofa, table, lamp, shelf, bed] = ['Sofa', 'Meja', 'Lampu', 'Rak', 'Ranjang'].map((name) => ({
  name,
}));
const rows = (...items: ({ name: string } | undefined)[]) => items.flatMap((row) => row ?? []);

test.each([
  {
    change: 'another page',
    newRows: rows(sofa, table, lamp, shelf, bed),
    areKept: [true, false, false],
  },
  {
    change: 'a changed product',
    newRows: rows({ name: 'Sofa' }, table, lamp),
    areKept: [false, true],
  },
  { change: 'a removed product', newRows: rows(table, lamp), areKept: [false] },
  { change: 'a product removed from the right', newRows: rows(sofa, lamp), areKept: [false] },
  {
    change: 'a row that spans all columns now',
    newRows: rows(sofa, table, lamp),
    wideRow: lamp,
    areKept: [true, false],
  },
])('$change rerenders only the lines that it changes', ({ newRows, wideRow, areKept }) => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  const lines = keptLines(
    before,
    linesOf(newRows, 2, (row) => row === wideRow),
  );
  expect(lines.flatMap((line) => line.rows)).toEqual(newRows);
  expect(lines.map((line) => before.includes(line))).toEqual(areKept);
});

test('equal lines give the same list, or else the grid would rerender forever', () => {
  const before = linesOf(rows(sofa, table, lamp), 2);
  expect(keptLines(before, linesOf(rows(sofa, table, lamp), 2))).toBe(before);
});
