import type { HostInstance, ScrollViewInstance } from 'react-native';

/** Beside a text or a field there is more that belongs to it, such as a frame. */
const AIR = 24;

/** Scrolls what lies around a view just so far that the view is seen. */
export function bringIntoSight(view: HostInstance) {
  const { top, bottom, height } = view.getBoundingClientRect();
  if (!height) return;
  for (let part = view.parentNode; part; part = part.parentNode) {
    if (!('scrollTo' in part)) continue;
    const scroller = part as ScrollViewInstance;
    const room = scroller.getBoundingClientRect();
    const down = Math.min(bottom + AIR - room.bottom, top - room.top);
    const up = Math.min(room.top + AIR - top, room.bottom - bottom);
    if (down <= 0 && up <= 0) continue;
    const y = scroller.scrollTop + (down > 0 ? down : -up);
    return scroller.scrollTo({ x: scroller.scrollLeft, y });
  }
}
