/** A list is at rest when no new row has appeared for this many milliseconds. */
const REST = 250;

const rowIndexes = new WeakMap<Element, number>();
const indexOf = (row: Element) => rowIndexes.get(row) ?? 0;

/** Moves a row in the page, and restores what was scrolled sideways in it: browsers reset that. */
function move(row: Element, put: () => void) {
  const scrolledParts = [...row.querySelectorAll('*')]
    .filter(({ scrollLeft }) => scrollLeft)
    .map((part) => ({ part, left: part.scrollLeft }));
  put();
  for (const { part, left } of scrolledParts) part.scrollLeft = left;
}

function putInOrder(list: Element) {
  const rows = [...list.children].sort((one, other) => indexOf(one) - indexOf(other));
  // A moved row loses the focus: so the focused row stays where it is and the others move around
  // it. Without a focused row, the middle one stays, which is on the screen.
  const focusedIndex = rows.findIndex((row) => row.contains(document.activeElement));
  const fixedIndex = focusedIndex < 0 ? Math.floor(rows.length / 2) : focusedIndex;
  const fixedRow = rows[fixedIndex];
  if (!fixedRow) return;
  let last = fixedRow;
  for (const row of rows.slice(fixedIndex + 1)) {
    if (last.nextElementSibling !== row) move(row, () => last.after(row));
    last = row;
  }
  let next = fixedRow;
  for (const row of rows.slice(0, fixedIndex).reverse()) {
    if (next.previousElementSibling !== row) move(row, () => next.before(row));
    next = row;
  }
}

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/**
 * Call this when an element shows another row of a long list. While the list moves, new rows reuse
 * the elements of old ones, wherever these are in the page: that is quickest. At rest, all are put
 * into the order on the screen, which the Tab key and screen readers then follow.
 */
export function noteRow(element: Element, index: number) {
  rowIndexes.set(element, index);
  const list = element.parentElement;
  if (!list) return;
  clearTimeout(timers.get(list));
  timers.set(
    list,
    setTimeout(() => putInOrder(list), REST),
  );
}
