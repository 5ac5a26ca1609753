import '@/platform/screenReader';
import { followKeyboard } from '@/platform/showTypedField';

/** On a phone the native shell renders the registered component by itself. */
export function start(askForContent: () => void) {
  followKeyboard();
  askForContent();
}
