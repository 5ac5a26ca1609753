const ways = {
  across: { size: 'scrollWidth', visibleSize: 'clientWidth', overflow: 'overflowX' },
  down: { size: 'scrollHeight', visibleSize: 'clientHeight', overflow: 'overflowY' },
} as const;

/**
 * Finds the element that scrolls this one in a direction, if it has more to show there. The search
 * ends at a dialog: it is inside the page that opened it, but doesn't scroll with it.
 */
export function scrollerAt(element: Element | null, way: keyof typeof ways): HTMLElement | null {
  const { size, visibleSize, overflow } = ways[way];
  for (let at = element; at instanceof HTMLElement && !at.matches('dialog'); at = at.parentElement)
    if (at[size] > at[visibleSize] && /auto|scroll/.test(getComputedStyle(at)[overflow])) return at;
  return null;
}

/** Not by `scrollTo`, which React Native Web replaces with a method of its own. */
export const glideTo = (element: HTMLElement, place: { left: number } | { top: number }) =>
  element.scroll({ ...place, behavior: 'smooth' });
