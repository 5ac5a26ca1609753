import { scrollerAt } from './scrollers';

/** How long it stays after the last move, in milliseconds. */
const REST = 1500;
const SHORTEST = 40;

/**
 * A browser's own scrollbars take room that rows count on, so public/index.html hides them. This one lies
 * over the list that scrolls or has the mouse over it, and can be drawn.
 */
export function showScrollbar() {
  if (matchMedia('(pointer: coarse)').matches) return;
  const bar = document.createElement('div');
  bar.className = 'scrollbar';
  let list: HTMLElement | null = null;
  let timer: ReturnType<typeof setTimeout>;
  /** How far the list moves with each point of the bar. */
  let pace = 1;
  let held = { pointer: -1, y: 0, place: 0 };
  const isHeld = () => bar.hasPointerCapture(held.pointer);

  const show = (element: Element) => {
    clearTimeout(timer);
    list = scrollerAt(element, 'down');
    const column = list?.closest('dialog, #root');
    if (!list || !column) return bar.remove();
    const { top, right, height } = list.getBoundingClientRect();
    const frame = column.getBoundingClientRect();
    const length = Math.max(SHORTEST, (height * list.clientHeight) / list.scrollHeight);
    pace = (list.scrollHeight - list.clientHeight) / (height - length);
    bar.style.height = `${length}px`;
    bar.style.top = `${top - frame.top + list.scrollTop / pace}px`;
    bar.style.right = `${frame.right - right}px`;
    if (bar.parentElement !== column) column.append(bar);
    if (!isHeld()) timer = setTimeout(() => bar.remove(), REST);
  };

  const follow = ({ type, target }: Event) => {
    if (isHeld() || target === bar) {
      if (list) show(list);
    } else if (
      target instanceof Element &&
      // Banners turn by themselves.
      (type !== 'scroll' || scrollerAt(target, 'down') === target)
    )
      show(target);
  };
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  document.addEventListener('pointermove', follow, { capture: true, passive: true });
  bar.addEventListener('pointerdown', ({ pointerId, clientY }) => {
    bar.setPointerCapture(pointerId);
    clearTimeout(timer);
    held = { pointer: pointerId, y: clientY, place: list?.scrollTop ?? 0 };
  });
  bar.addEventListener('pointermove', ({ clientY }) => {
    if (isHeld() && list) list.scrollTop = held.place + (clientY - held.y) * pace;
  });
  bar.addEventListener('lostpointercapture', () => list && show(list));
}
