import { entryOf } from '@/basics/entryOf';
import { glideTo, scrollerAt } from './scrollers';

/** Where to look for a list, in parts of the window: a sheet may fill only the lower end. */
const heights = [0.5, 0.7, 0.9, 0.3];

function listInFront() {
  for (const height of heights) {
    const point = document.elementFromPoint(innerWidth / 2, innerHeight * height);
    const list = scrollerAt(point, 'down');
    if (list) return list;
  }
  return null;
}

/** Where the list is scrolling to: a key press or wheel event on the way goes on from there. */
let goal: { list: HTMLElement; top: number; time: number } | undefined;
const ARRIVAL = 300;

function move(list: HTMLElement, distance: number, time: number) {
  const isOnItsWay = goal?.list === list && time - goal.time < ARRIVAL;
  const start = isOnItsWay && goal ? goal.top : list.scrollTop;
  const top = Math.max(0, Math.min(list.scrollHeight - list.clientHeight, start + distance));
  goal = { list, top, time };
  glideTo(list, { top });
}

/** How far these keys scroll, in parts of the list's visible height. */
const keys: Record<string, number> = {
  PageDown: 0.9,
  PageUp: -0.9,
  ' ': 0.9,
  ArrowDown: 0.08,
  ArrowUp: -0.08,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

/**
 * Whether the focused element uses the key itself. A field uses most keys, a control the space bar,
 * and a title none.
 */
function isTaken(key: string, target: Element) {
  if (target.matches('input')) return !key.startsWith('Page');
  return target.matches('textarea, select') || (key === ' ' && !target.matches('body, dialog, h1'));
}

function followKey(event: KeyboardEvent) {
  const { key, shiftKey, target, timeStamp } = event;
  const part = entryOf(keys, key);
  if (!part || event.ctrlKey || event.altKey || event.metaKey) return;
  if (!(target instanceof Element) || isTaken(key, target) || scrollerAt(target, 'down')) return;
  const list = listInFront();
  if (!list) return;
  event.preventDefault();
  const isBack = shiftKey && key === ' ';
  move(list, (isBack ? -part : part) * list.clientHeight, timeStamp);
}

function followWheel({ target, ctrlKey, deltaY, timeStamp }: WheelEvent) {
  if (!deltaY || ctrlKey || !(target instanceof Element) || scrollerAt(target, 'down')) return;
  const list = listInFront();
  if (list) move(list, deltaY, timeStamp);
}

/**
 * A browser scrolls only what is under the mouse or has the focus. If nothing there can scroll,
 * such as beside the app's column, the wheel and the keys scroll the list in front.
 */
export function moveListInFront() {
  document.addEventListener('wheel', followWheel, { capture: true, passive: true });
  document.addEventListener('keydown', followKey, true);
}
