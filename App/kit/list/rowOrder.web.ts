/** A list rests when no row has come for so long, in milliseconds. */
const REST = 250;

const places = new WeakMap<Element, number>();
const placeOf = (row: Element) => places.get(row) ?? 0;

/** What is scrolled sideways in a row would stand at its start again. */
function move(row: Element, put: () => void) {
  const scrolled = [...row.querySelectorAll('*')]
    .filter(({ scrollLeft }) => scrollLeft)
    .map((part) => ({ part, left: part.scrollLeft }));
  put();
  for (const { part, left } of scrolled) part.scrollLeft = left;
}

function putInOrder(list: Element) {
  const rows = [...list.children].sort((one, other) => placeOf(one) - placeOf(other));
  if (!rows.length) return;
  // One row stays where it is: that with the focus, which it would lose, or one on the screen.
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const still = focused < 0 ? Math.floor(rows.length / 2) : focused;
  rows.slice(still).reduce((last, row) => {
    if (last.nextElementSibling !== row) move(row, () => last.after(row));
    return row;
  });
  rows.slice(0, still + 1).reduceRight((next, row) => {
    if (next.previousElementSibling !== row) move(row, () => next.before(row));
    return row;
  });
}

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/**
 * Hears which row of a long list an element shows. While the list moves, the rows that come take the
 * elements of those that have gone, wherever these stand in the page: that is quickest. At rest all are put
 * into the order of the screen, in which the Tab key and screen readers go through them.
 */
export function showsRow(element: Element, index: number) {
  places.set(element, index);
  const list = element.parentElement;
  if (!list) return;
  clearTimeout(timers.get(list));
  timers.set(
    list,
    setTimeout(() => putInOrder(list), REST),
  );
}
