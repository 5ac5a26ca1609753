import { AppRegistry, type RootTag } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { followEnterKey } from '@/kit/controls/enterKey';
import { steadyCaret } from '@/kit/controls/steadyCaret';
import { NoteAddress } from '@/navigation/NavigationService';
import { followBackButton } from '@/platform/backKey';
import { dragToScroll } from '@/platform/mouse/dragToScroll';
import { moveListInFront } from '@/platform/mouse/moveListInFront';

/** The key that presses a control of each role: browsers do that only for tags such as `input`. */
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
 * Waits until the page is parsed. Open developer tools look up which code made each request. While
 * the app's script is still running, they read all of it for that: a tenth of the start's time.
 */
export function start(askForContent: () => void) {
  document.addEventListener('DOMContentLoaded', () => {
    askForContent();
    // The condition is written out, so that other builds drop the branch and the module.
    if (process.env.EXPO_PUBLIC_SAMPLE === '1') require('./sampleDevice');
    // In the capture phase, so that it runs before the app's own handlers: those stop the event.
    document.addEventListener('keydown', pressByKey, true);
    followEnterKey();
    steadyCaret();
    dragToScroll();
    moveListInFront();
    followBackButton(NoteAddress);
    // In browsers the root is an element, which the type doesn’t know.
    const rootTag = document.getElementById('root') as unknown as RootTag;
    AppRegistry.runApplication('Domvela', { rootTag, initialProps: {} });
  });
}
