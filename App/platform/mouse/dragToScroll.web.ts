import { glideTo, scrollerAt } from './scrollers';

/** A mouse that moves less than this is clicking, not dragging. */
const SLOP = 5;
/** How long a row keeps its speed after the mouse button was released, in milliseconds. */
const GLIDE_MS = 300;
/** A row doesn't glide on if the mouse has rested this long before the release. */
const REST_MS = 60;

/**
 * The row to drag. None in a field or on the pages of a `TabView`: there the mouse selects text,
 * and the tabs' titles turn the pages.
 */
function rowAt(target: Element) {
  const row = scrollerAt(target, 'across');
  return row?.contains(target.closest('input, textarea, [role=tabpanel]')) ? null : row;
}

/** The scroll offsets where a row of pages snaps; none for a row that stops anywhere. */
function snapOffsetsIn(row: HTMLElement) {
  const furthestOffset = row.scrollWidth - row.clientWidth;
  return [...(row.firstElementChild?.children ?? [])]
    .filter((each) => each instanceof HTMLElement)
    .filter((each) => getComputedStyle(each).scrollSnapAlign !== 'none')
    .map(({ offsetLeft }) => Math.min(offsetLeft, furthestOffset));
}

/**
 * Scrolls a row to the snap offset that is nearest to `target`, then lets the browser snap again.
 */
function snapTo(row: HTMLElement, snapOffsets: number[], target: number) {
  const gapTo = (offset: number) => Math.abs(offset - target);
  const restoreSnap = () => {
    if (!snapOffsets.some((offset) => Math.abs(offset - row.scrollLeft) < 1)) return;
    row.style.scrollSnapType = '';
    row.removeEventListener('scroll', restoreSnap);
  };
  row.addEventListener('scroll', restoreSnap);
  glideTo(row, {
    left: snapOffsets.reduce((best, each) => (gapTo(each) < gapTo(best) ? each : best)),
  });
  restoreSnap();
}

function drag(row: HTMLElement, startEvent: PointerEvent) {
  const controller = new AbortController();
  const on = <Name extends keyof DocumentEventMap>(
    name: Name,
    listener: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, listener, { capture: true, signal: controller.signal });
  const snapOffsets = snapOffsetsIn(row);
  let lastEvent = startEvent;
  let speed = 0;
  let isDrag = false;

  const release = ({ timeStamp }: PointerEvent) => {
    controller.abort();
    if (!isDrag) return;
    const distance = timeStamp - lastEvent.timeStamp < REST_MS ? speed * GLIDE_MS : 0;
    const half = row.clientWidth / 2;
    if (snapOffsets.length)
      snapTo(row, snapOffsets, row.scrollLeft + Math.max(-half, Math.min(half, distance)));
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
    if (snapOffsets.length) row.style.scrollSnapType = 'none';
    row.scrollLeft += distance;
    speed = distance / Math.max(1, timeStamp - lastEvent.timeStamp);
    lastEvent = event;
  });
  on('pointerup', release);
  on('pointercancel', release);
  // The browser would select texts, or carry a picture away.
  on('selectstart', (event) => event.preventDefault());
  on('dragstart', (event) => event.preventDefault());
}

/** Lets the mouse drag each row that a finger can scroll sideways. */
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
