import type { HostInstance, ScrollViewInstance } from 'react-native';

/** Beside a text or a field there is more that belongs to it, such as a frame. */
const AIR = 24;
/** As much as a long text grows at once. */
const LINES = 3 * AIR;

let hasShown = false;

/**
 * Scrolls what lies around a view just so far that the view is seen: of several at once, the first. One that
 * is too high begins at the top, unless it has only grown on below.
 */
export function bringIntoSight(view: HostInstance) {
  const { top, bottom, height } = view.getBoundingClientRect();
  if (!height || hasShown) return;
  hasShown = true;
  queueMicrotask(() => {
    hasShown = false;
  });
  for (let part = view.parentNode; part; part = part.parentNode) {
    if (!('scrollTo' in part)) continue;
    const scroller = part as ScrollViewInstance;
    const room = scroller.getBoundingClientRect();
    const below = bottom + AIR - room.bottom;
    const down = below > LINES ? Math.min(below, top - room.top) : below;
    const up = Math.min(room.top + AIR - top, room.bottom - bottom);
    if (down <= 0 && up <= 0) continue;
    const y = scroller.scrollTop + (down > 0 ? down : -up);
    return scroller.scrollTo({ x: scroller.scrollLeft, y });
  }
}
