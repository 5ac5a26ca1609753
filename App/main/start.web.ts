import { AppRegistry, type RootTag } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { followEnterKey } from '@/kit/controls/enterKey';
import { steadyCaret } from '@/kit/controls/steadyCaret';
import { NoteAddress } from '@/navigation/NavigationService';
import { followBackButton } from '@/platform/backKey';
import { dragToScroll } from '@/platform/mouse/dragToScroll';
import { moveListInFront } from '@/platform/mouse/moveListInFront';

/** The keys that a browser answers by itself only on elements of its own, which the app's are not. */
const keys: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

function pressByKey(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (repeat || !(target instanceof HTMLDivElement)) return;
  if (entryOf(keys, target.getAttribute('role') ?? '') !== key) return;
  // The space bar would scroll.
  event.preventDefault();
  target.click();
}

/**
 * Waits until the page is read. Open developer tools look up where each request is made. While the
 * app's script is still running, they read all of it for that, which takes a tenth of the start.
 */
export function start(askForContent: () => void) {
  document.addEventListener('DOMContentLoaded', () => {
    askForContent();
    // Written out, so that other builds drop the module together with the branch.
    if (process.env.EXPO_PUBLIC_SAMPLE === '1') require('./sampleDevice');
    // Before the app's own handlers, which keep the event for themselves.
    document.addEventListener('keydown', pressByKey, true);
    followEnterKey();
    steadyCaret();
    dragToScroll();
    moveListInFront();
    followBackButton(NoteAddress);
    // The browser’s form takes an element for it.
    const rootTag = document.getElementById('root') as unknown as RootTag;
    AppRegistry.runApplication('Domvela', { rootTag, initialProps: {} });
  });
}
