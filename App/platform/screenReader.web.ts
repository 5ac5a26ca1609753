import type { HostInstance, Role, ViewProps } from 'react-native';

/** Browsers themselves say what appears with the role "alert" or "status". */
export const say = (_text: string) => {};

/** Browsers tell neither of these. */
export const recommendedTimeout = () => 0;
export const isScreenReaderEnabled = () => false;

export const useIsScreenReaderEnabled = isScreenReaderEnabled;

export const fieldName = (name: string, _textId: string, _shown?: string) => ({
  'aria-label': name,
});

export const loneFieldName = (name: string) => ({ 'aria-label': name });

export const asGroup = (role: Role, name?: string): ViewProps => ({ role, 'aria-label': name });

export const namesGroups = true;

/** Longer than a page takes to be drawn. */
const ARRIVAL = 300;
/** On a slow phone the old page leaves late, and the new page's code replaces its first title. */
const TRIES = 10;

/**
 * Focuses the title of a new page, or the link by which the shopper had left this one: screen
 * readers and the Tab key go on from the focus, which is lost with the old page. It focuses no
 * button, which would take the space bar that scrolls the page.
 */
export function moveScreenReaderTo(start: () => HostInstance | null) {
  let tries = 0;
  let ledTo: HTMLElement | undefined;
  const timer = setInterval(() => {
    const focusedElement = document.activeElement;
    tries += 1;
    // Whoever types goes on from the field.
    if (tries === TRIES || focusedElement?.matches('input, textarea')) clearInterval(timer);
    // Whoever has left the title goes on from where they are.
    if (ledTo?.isConnected) return;
    const place = start() as HTMLElement | null;
    if (focusedElement !== document.body || !place?.matches('h1, [role=link], a')) return;
    if (place.tabIndex < 0) place.tabIndex = -1;
    place.focus({ preventScroll: true });
    ledTo = place;
  }, ARRIVAL);
  return () => clearInterval(timer);
}
