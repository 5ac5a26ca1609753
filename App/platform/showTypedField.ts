import { Keyboard, TextInput } from 'react-native';
import { bringIntoSight } from './bringIntoSight';

/** Scrolls to the field that is typed in. Android's own views do so by themselves. */
export function showTypedField() {
  const field = TextInput.State.currentlyFocusedInput();
  if (field && Keyboard.isVisible()) bringIntoSight(field);
}
