import { Keyboard, Platform, TextInput } from 'react-native';
import { bringIntoSight } from './bringIntoSight';

/** Scrolls to the field that is typed in. */
export function showTypedField() {
  const field = TextInput.State.currentlyFocusedInput();
  if (field && Keyboard.isVisible()) bringIntoSight(field);
}

/** Scrolls to a field that the opening keyboard covers. Android does this by itself. */
export function followKeyboard() {
  if (Platform.OS === 'ios') Keyboard.addListener('keyboardDidShow', showTypedField);
}
