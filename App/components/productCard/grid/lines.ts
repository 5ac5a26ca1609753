/** One line of the grid. `start` is the index of its first row. */
export interface Line<Row> {
  start: number;
  rows: Row[];
  isWide: boolean;
  /** The index in `late`, for a line that shows late content instead of rows. */
  part?: number;
}

/**
 * Puts the rows into lines. FlashList's own columns keep the heights of removed products, which
 * cuts off others.
 */
export function linesOf<Row>(
  rows: Row[],
  columns: number,
  isWide?: (row: Row) => boolean,
): Line<Row>[] {
  const lines: Line<Row>[] = [];
  for (const [start, row] of rows.entries()) {
    const lastLine = lines.at(-1);
    const isWideRow = Boolean(isWide?.(row));
    if (lastLine && !isWideRow && !lastLine.isWide && lastLine.rows.length < columns)
      lastLine.rows.push(row);
    else lines.push({ start, rows: [row], isWide: isWideRow });
  }
  return lines;
}

/**
 * Reuses the records of unchanged lines. The list rerenders each line whose record is new, so the
 * next page doesn't rerender the lines before it.
 */
export function keptLines<Row>(oldLines: Line<Row>[], newLines: Line<Row>[]): Line<Row>[] {
  const isSame = (one: Line<Row> | undefined, other: Line<Row>) =>
    one?.start === other.start &&
    one.isWide === other.isWide &&
    one.rows.length === other.rows.length &&
    one.rows.every((row, index) => row === other.rows[index]);
  const lines = newLines.map((line, index) => {
    const oldLine = oldLines[index];
    return oldLine && isSame(oldLine, line) ? oldLine : line;
  });
  const isChanged =
    lines.length !== oldLines.length || lines.some((line, index) => line !== oldLines[index]);
  return isChanged ? lines : oldLines;
}
