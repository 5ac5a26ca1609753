import type { HostInstance } from 'react-native';

/** How much to show around a field: its name, and what is wrong with it. */
const MARGIN = '32px';

let wasCalled = false;

/** Scrolls just far enough to show a view; of several calls at once, only the first counts. */
export function bringIntoSight(view: HostInstance) {
  if (wasCalled) return;
  wasCalled = true;
  queueMicrotask(() => {
    wasCalled = false;
  });
  const element = view as unknown as HTMLElement;
  element.style.scrollMargin = MARGIN;
  element.scrollIntoView({ block: 'nearest' });
}
