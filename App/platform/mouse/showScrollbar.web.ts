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
    timer = setTimeout(() => bar.remove(), REST);
  };

  const follow = ({ target }: Event) => {
    if (target === bar) {
      if (list) show(list);
    } else if (target instanceof Element) show(target);
  };
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  document.addEventListener('pointermove', follow, { capture: true, passive: true });
  let held = { y: 0, place: 0 };
  bar.addEventListener('pointerdown', ({ pointerId, clientY }) => {
    bar.setPointerCapture(pointerId);
    held = { y: clientY, place: list?.scrollTop ?? 0 };
  });
  bar.addEventListener('pointermove', ({ buttons, clientY }) => {
    if (buttons && list) list.scrollTop = held.place + (clientY - held.y) * pace;
  });
}
