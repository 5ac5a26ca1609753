import { glideTo, scrollerAt } from './scrollers';

/** A hand that moves less than this means to click. */
const SLOP = 5;
/** How long a row runs on after it was let go, in milliseconds at the speed it had. */
const RUN_ON = 300;
/** After a rest of this many milliseconds, a row that is let go doesn't run on. */
const REST = 60;

/**
 * The row to drag. None in a field or on the pages of a `TabView`: there the mouse selects text,
 * and the tabs' titles turn the pages.
 */
function rowAt(target: Element) {
  const row = scrollerAt(target, 'across');
  return row?.contains(target.closest('input, textarea, [role=tabpanel]')) ? null : row;
}

/** Where the pages of a row come to rest; a row without pages rests anywhere. */
function placesIn(row: HTMLElement) {
  const furthestOffset = row.scrollWidth - row.clientWidth;
  return [...(row.firstElementChild?.children ?? [])]
    .filter((each) => each instanceof HTMLElement)
    .filter((each) => getComputedStyle(each).scrollSnapAlign !== 'none')
    .map(({ offsetLeft }) => Math.min(offsetLeft, furthestOffset));
}

/** Scrolls a row to the place nearest to a point, then lets the browser snap again. */
function turnTo(row: HTMLElement, places: number[], point: number) {
  const gapTo = (one: number) => Math.abs(one - point);
  const restoreSnap = () => {
    if (!places.some((place) => Math.abs(place - row.scrollLeft) < 1)) return;
    row.style.scrollSnapType = '';
    row.removeEventListener('scroll', restoreSnap);
  };
  row.addEventListener('scroll', restoreSnap);
  glideTo(row, { left: places.reduce((best, one) => (gapTo(one) < gapTo(best) ? one : best)) });
  restoreSnap();
}

function drag(row: HTMLElement, startEvent: PointerEvent) {
  const controller = new AbortController();
  const on = <Name extends keyof DocumentEventMap>(
    name: Name,
    hear: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, hear, { capture: true, signal: controller.signal });
  const places = placesIn(row);
  let lastEvent = startEvent;
  let speed = 0;
  let isDrag = false;

  const letGo = ({ timeStamp }: PointerEvent) => {
    controller.abort();
    if (!isDrag) return;
    const distance = timeStamp - lastEvent.timeStamp < REST ? speed * RUN_ON : 0;
    const half = row.clientWidth / 2;
    if (places.length)
      turnTo(row, places, row.scrollLeft + Math.max(-half, Math.min(half, distance)));
    else if (distance) glideTo(row, { left: row.scrollLeft + distance });
    // The browser fires a click right after the drag.
    const swallow = (event: MouseEvent) => event.stopPropagation();
    document.addEventListener('click', swallow, true);
    setTimeout(() => document.removeEventListener('click', swallow, true));
  };

  on('pointermove', (event) => {
    const { clientX, clientY, timeStamp, pointerId } = event;
    if (!isDrag) {
      if (Math.hypot(clientX - startEvent.clientX, clientY - startEvent.clientY) < SLOP) return;
      isDrag = true;
      row.setPointerCapture(pointerId);
    }
    const distance = lastEvent.clientX - clientX;
    if (places.length) row.style.scrollSnapType = 'none';
    row.scrollLeft += distance;
    speed = distance / Math.max(1, timeStamp - lastEvent.timeStamp);
    lastEvent = event;
  });
  on('pointerup', letGo);
  on('pointercancel', letGo);
  // The browser would select texts, or carry a picture away.
  on('selectstart', (event) => event.preventDefault());
  on('dragstart', (event) => event.preventDefault());
}

/** Lets the mouse move what a finger can move sideways. */
export function dragToScroll() {
  document.addEventListener(
    'pointerdown',
    (event) => {
      if (event.pointerType !== 'mouse' || event.button || !(event.target instanceof Element))
        return;
      const row = rowAt(event.target);
      if (row) drag(row, event);
    },
    true,
  );
}
