import type { HostInstance, Role, ViewProps } from 'react-native';

/** Browsers themselves say what appears with the role "alert" or "status". */
export const say = (_text: string) => {};

/** Browsers tell neither of these. */
export const leastTime = () => 0;
export const isListening = () => false;

export const useIsListening = isListening;

export const fieldName = (name: string, _textId: string, _shown?: string) => ({
  'aria-label': name,
});

export const loneFieldName = (name: string) => ({ 'aria-label': name });

export const asGroup = (role: Role, name?: string): ViewProps => ({ role, 'aria-label': name });

export const namesGroups = true;

/** Longer than a page takes to be drawn. */
const ARRIVAL = 300;
/** On a slow phone the page before goes later, and the page's script puts another title in place of the first. */
const TRIES = 10;

/**
 * Readers and the Tab key go on from the focus, which is lost with the page before. A button would take the
 * next press of the space bar, by which others scroll.
 */
export function leadTo(start: () => HostInstance | null) {
  let tries = 0;
  let led: HTMLElement | undefined;
  const timer = setInterval(() => {
    const focused = document.activeElement;
    tries += 1;
    // Whoever types goes on from the field.
    if (tries === TRIES || focused?.matches('input, textarea')) clearInterval(timer);
    // Whoever has left the title goes on from where they are.
    if (led?.isConnected) return;
    const place = start() as HTMLElement | null;
    if (focused !== document.body || !place?.matches('h1, [role=link], a')) return;
    if (place.tabIndex < 0) place.tabIndex = -1;
    place.focus({ preventScroll: true });
    led = place;
  }, ARRIVAL);
  return () => clearInterval(timer);
}
