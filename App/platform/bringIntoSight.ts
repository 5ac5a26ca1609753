import type { HostInstance, ScrollViewInstance } from 'react-native';

/** How much to show around the view, in pixels: a frame, for example. */
const MARGIN = 24;
/** The most by which a field grows at once while the shopper types. */
const MAX_GROWTH = 3 * MARGIN;

let wasCalled = false;

/**
 * Scrolls just far enough to show a view; of several calls at once, only the first counts. A view
 * that is higher than the screen shows its top, unless it has only grown at its end.
 */
export function bringIntoSight(view: HostInstance) {
  const { top, bottom, height } = view.getBoundingClientRect();
  if (!height || wasCalled) return;
  wasCalled = true;
  queueMicrotask(() => {
    wasCalled = false;
  });
  for (let part = view.parentNode; part; part = part.parentNode) {
    if (!('scrollTo' in part)) continue;
    const scroller = part as ScrollViewInstance;
    const visibleArea = scroller.getBoundingClientRect();
    const overhang = bottom + MARGIN - visibleArea.bottom;
    const distanceDown =
      overhang > MAX_GROWTH ? Math.min(overhang, top - visibleArea.top) : overhang;
    const distanceUp = Math.min(visibleArea.top + MARGIN - top, visibleArea.bottom - bottom);
    if (distanceDown <= 0 && distanceUp <= 0) continue;
    const y = scroller.scrollTop + (distanceDown > 0 ? distanceDown : -distanceUp);
    return scroller.scrollTo({ x: scroller.scrollLeft, y });
  }
}
