import type { HostInstance } from 'react-native';

/** Beside a field there is more that belongs to it: its name, and what is wrong with it. */
const AIR = '32px';

let hasShown = false;

/** Scrolls what lies around a view just so far that the view is seen: of several at once, the first. */
export function bringIntoSight(view: HostInstance) {
  if (hasShown) return;
  hasShown = true;
  queueMicrotask(() => {
    hasShown = false;
  });
  const element = view as unknown as HTMLElement;
  element.style.scrollMargin = AIR;
  element.scrollIntoView({ block: 'nearest' });
}
